/*
 * Reads the unit's battle properties under fixed names, so that callers need not know the keys.
 * Apart from actualVelocityRate and finalCritChance, each getter looks up one BattleProperty key
 * on every read and keeps no copy here, so a changed property shows at the next read. The accessor
 * sets the type: getProperty yields a double, getFloatProperty a float and getIntProperty an int.
 * The unit prepares its properties in prepareCreate, starts them in popExtraParts and stops them
 * in pushExtraParts.
 */
namespace Game.Battle;

/// <summary>The battle properties by name: rates, chances (0 to 1), seconds and numbers.</summary>
public partial class HealthUnit
{
    /// <summary>
    /// Forwards the SpeedRate property unclamped, so zero or a negative rate would pass straight
    /// through to whoever reads the velocity rate.
    /// </summary>
    public override float actualVelocityRate => speedRateByProperty;

    /// <summary>The critical chance, but at least <see cref="minCritChance"/>.</summary>
    public double finalCritChance => Math.Max(critChance, minCritChance);

    public double attackRate => getProperty(BattleProperty.AttackRate);

    /// <summary>
    /// The raw chance, which may lie below the minimum; finalCritChance applies that.
    /// </summary>
    public double critChance => getProperty(BattleProperty.CritChance);

    public double critDamageRate => getProperty(BattleProperty.CritDamageRate);

    public float attackSpeed => getFloatProperty(BattleProperty.AttackSpeed);

    /// <summary>
    /// A separate key that finalCritChance does not read, so minCritChance does not raise it here.
    /// </summary>
    public double skillCritChance => getProperty(BattleProperty.SkillCritChance);

    public double skillCritDamageRate => getProperty(BattleProperty.SkillCritDamageRate);

    public virtual int hitFlyCount => getIntProperty(BattleProperty.HitFlyCount);

    public virtual float hitFlyRange => getFloatProperty(BattleProperty.HitFlyRange);

    public float speedRateByProperty => getFloatProperty(BattleProperty.SpeedRate);

    public double dotDamageRate => getProperty(BattleProperty.DotDamageRate);

    public double independentDotDamageRate => getProperty(BattleProperty.IndependentDotDamageRate);

    public float dotTime => getFloatProperty(BattleProperty.DotTime);

    public double damageReduce => getProperty(BattleProperty.DamageReduce);

    public float dodge => getFloatProperty(BattleProperty.Dodge);

    /// <summary>
    /// Returned on its own: unlike finalCritChance, no getter here combines it with dodge.
    /// </summary>
    public float minDodge => getFloatProperty(BattleProperty.MinDodge);

    public double attackToBossDamageRate => getProperty(BattleProperty.AttackToBossDamageRate);

    public double attackToFoeDamageRate => getProperty(BattleProperty.AttackToFoeDamageRate);

    public float sdlDamageRate => getFloatProperty(BattleProperty.sdlDamageRate);

    public float tlzDamageRate => getFloatProperty(BattleProperty.tlzDamageRate);

    public int ljSignCount => getIntProperty(BattleProperty.ljSignCount);

    /// <summary>
    /// Not applied to ljSignCount here; a caller that needs this minimum must compare the two
    /// itself.
    /// </summary>
    public int minLjSignCount => getIntProperty(BattleProperty.minLjSignCount);

    public float ljDamageRate => getFloatProperty(BattleProperty.ljDamageRate);

    public float ljTime => getFloatProperty(BattleProperty.ljTime);

    public int ljCount => getIntProperty(BattleProperty.ljCount);

    public float jqybDamageRate => getFloatProperty(BattleProperty.jqybDamageRate);

    public int jqybCount => getIntProperty(BattleProperty.jqybCount);

    public int sdlTriggerCount => getIntProperty(BattleProperty.sdlTriggerCount);

    public int sdlCount => getIntProperty(BattleProperty.sdlCount);

    public double zwjzNormalDamageRate => getProperty(BattleProperty.ZWJZNormalDamageRate);

    public double fgDamageRate => getProperty(BattleProperty.FgDamageRate);

    public double multiDotDamageRate => getProperty(BattleProperty.MultiDotDamageRate);

    public double multiLayerDotDamageRate => getProperty(BattleProperty.MultiLayerDotDamageRate);

    public double xixueRate => getProperty(BattleProperty.XiXueRate);

    public double tsDamageRate => getProperty(BattleProperty.TsDamageRate);

    public double independentTsDamageRate => getProperty(BattleProperty.IndependentTsDamageRate);

    public double dingShenTime => getProperty(BattleProperty.DingShenTime);

    public double skillDingShenTime => getProperty(BattleProperty.SkillDingShenTime);

    public double signExtraRateBySkill => getProperty(BattleProperty.SignExtraRateBySkill);

    public double signExtraRateByAtk => getProperty(BattleProperty.SignExtraRateByAtk);

    /// <summary>
    /// Kept under its own key and neither added to nor multiplied with the other sign rates here.
    /// </summary>
    public double independentSignExtraRate => getProperty(BattleProperty.IndependentSignExtraRate);

    public double independentSignExtraRateBySkill => getProperty(BattleProperty.IndependentSignExtraRateBySkill);

    public double independentSignExtraRateByAtk => getProperty(BattleProperty.IndependentSignExtraRateByAtk);

    public double independentSignExtraRateByDodge => getProperty(BattleProperty.IndependentSignExtraRateByDodge);

    /// <summary>
    /// The floor in finalCritChance: with 0.2 here, a critChance of 0.05 becomes 0.2, while 0.3
    /// stays 0.3. There is no upper limit, so 1.2 stays 1.2.
    /// </summary>
    public double minCritChance => getProperty(BattleProperty.MinCritChance);
}
