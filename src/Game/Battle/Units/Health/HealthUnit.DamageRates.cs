/*
 * Looks up the damage bonuses of the unit for one hit. Each property reads its value through
 * getProperty whenever it is asked, so nothing is stored here that could go stale. getDamageRate
 * picks the skill, hitfly or normal sum by the flags of the hit, and getIndependentDamageRate
 * gives a second sum for skill hits only. Inside a sum, the flags for weapon and skill are tested
 * in a fixed order and the first match decides. The two results are returned apart; combining them
 * is up to the caller.
 */
namespace Game.Battle;

/// <summary>
/// Damage bonuses by the kind of hit: by weapon category and by weapon skill. Bonuses are added up. The independent ones are
/// added up separately, and multiply the sum of the others.
/// </summary>
public partial class HealthUnit
{
    /// <summary>
    /// The base of the skill sum: it counts for every skill hit, even one that has no weapon flag.
    /// </summary>
    public double skillDamageRate => getProperty(BattleProperty.SkillDamageRate);

    /// <summary>
    /// Counts for the first skill of whichever weapon matched. It is added inside the weapon's
    /// branch, so a skill hit without a weapon flag doesn't get it.
    /// </summary>
    public double skill1DamageRate => getProperty(BattleProperty.Skill1DamageRate);

    public double skill2DamageRate => getProperty(BattleProperty.Skill2DamageRate);

    public double skill3DamageRate => getProperty(BattleProperty.Skill3DamageRate);

    /// <summary>
    /// Counts only for skill hits with fistSkill. Normal and hitfly hits with fists have their own
    /// bonuses, fistNormalDamageRate and fistHitflyDamageRate.
    /// </summary>
    public double fistDamageRate => getProperty(BattleProperty.FistDamageRate);

    public double swordDamageRate => getProperty(BattleProperty.SwordDamageRate);

    public double bladeDamageRate => getProperty(BattleProperty.BladeDamageRate);

    public double stickDamageRate => getProperty(BattleProperty.StickDamageRate);

    /// <summary>
    /// Needs both fistSkill and fistSkill1Source. With 0.1 for skills, 0.2 for fists, 0.3 here and
    /// 0.05 for skill1DamageRate, the sum is 0.65.
    /// </summary>
    public double fistSkill1DamageRate => getProperty(BattleProperty.FistSkill1DamageRate);

    public double fistSkill2DamageRate => getProperty(BattleProperty.FistSkill2DamageRate);

    public double fistSkill3DamageRate => getProperty(BattleProperty.FistSkill3DamageRate);

    /// <summary>
    /// Reached only if fistSkill is false, since fists are tested before swords.
    /// </summary>
    public double swordSkill1DamageRate => getProperty(BattleProperty.SwordSkill1DamageRate);

    public double swordSkill2DamageRate => getProperty(BattleProperty.SwordSkill2DamageRate);

    public double swordSkill3DamageRate => getProperty(BattleProperty.SwordSkill3DamageRate);

    /// <summary>
    /// Reached only if neither fistSkill nor swordSkill is set.
    /// </summary>
    public double bladeSkill1DamageRate => getProperty(BattleProperty.BladeSkill1DamageRate);

    public double bladeSkill2DamageRate => getProperty(BattleProperty.BladeSkill2DamageRate);

    public double bladeSkill3DamageRate => getProperty(BattleProperty.BladeSkill3DamageRate);

    /// <summary>
    /// Sticks are tested last, so this needs the other three weapon flags to be false.
    /// </summary>
    public double stickSkill1DamageRate => getProperty(BattleProperty.StickSkill1DamageRate);

    public double stickSkill2DamageRate => getProperty(BattleProperty.StickSkill2DamageRate);

    public double stickSkill3DamageRate => getProperty(BattleProperty.StickSkill3DamageRate);

    /// <summary>
    /// The base for hits with hitfly. It is added up like the rates, although its name lacks the
    /// word.
    /// </summary>
    public double hitFlyDamage => getProperty(BattleProperty.HitFlyDamage);

    /// <summary>
    /// Chosen by fistNormalSource, the same flag that chooses fistNormalDamageRate; hitfly hits
    /// have no weapon flags of their own here.
    /// </summary>
    public double fistHitflyDamageRate => getProperty(BattleProperty.FistHitflyDamageRate);

    public double swordHitflyDamageRate => getProperty(BattleProperty.SwordHitflyDamageRate);

    public double bladeHitflyDamageRate => getProperty(BattleProperty.BladeHitflyDamageRate);

    public double stickHitflyDamageRate => getProperty(BattleProperty.StickHitflyDamageRate);

    /// <summary>
    /// Counts only for hits that are neither skill nor hitfly, because getDamageRate asks for those
    /// first.
    /// </summary>
    public double normalDamageRate => getProperty(BattleProperty.NormalDamageRate);

    /// <summary>
    /// Added to normalDamageRate, not used in its place: 0.1 there and 0.2 here give 0.3.
    /// </summary>
    public double fistNormalDamageRate => getProperty(BattleProperty.FistNormalDamageRate);

    public double swordNormalDamageRate => getProperty(BattleProperty.SwordNormalDamageRate);

    public double bladeNormalDamageRate => getProperty(BattleProperty.BladeNormalDamageRate);

    public double stickNormalDamageRate => getProperty(BattleProperty.StickNormalDamageRate);

    /// <summary>
    /// The base of the independent sum, for every skill hit. Hitfly and normal hits have no
    /// independent bonus.
    /// </summary>
    public double independentSkillDamageRate => getProperty(BattleProperty.IndependentSkillDamageRate);

    /// <summary>
    /// As with skill1DamageRate, it takes a matching weapon flag as well as the flag for the skill.
    /// </summary>
    public double independentSkill1DamageRate => getProperty(BattleProperty.IndependentSkill1DamageRate);

    public double independentSkill2DamageRate => getProperty(BattleProperty.IndependentSkill2DamageRate);

    public double independentSkill3DamageRate => getProperty(BattleProperty.IndependentSkill3DamageRate);

    /// <summary>
    /// Added for any skill hit with fistSkill, also when none of the three skill sources is set.
    /// </summary>
    public double independentFistDamageRate => getProperty(BattleProperty.IndependentFistDamageRate);

    public double independentSwordDamageRate => getProperty(BattleProperty.IndependentSwordDamageRate);

    public double independentBladeDamageRate => getProperty(BattleProperty.IndependentBladeDamageRate);

    public double independentStickDamageRate => getProperty(BattleProperty.IndependentStickDamageRate);

    /// <summary>
    /// Goes together with independentSkill1DamageRate: a hit gets both or neither.
    /// </summary>
    public double independentFistSkill1DamageRate => getProperty(BattleProperty.IndependentFistSkill1DamageRate);

    public double independentFistSkill2DamageRate => getProperty(BattleProperty.IndependentFistSkill2DamageRate);

    public double independentFistSkill3DamageRate => getProperty(BattleProperty.IndependentFistSkill3DamageRate);

    public double independentSwordSkill1DamageRate => getProperty(BattleProperty.IndependentSwordSkill1DamageRate);

    public double independentSwordSkill2DamageRate => getProperty(BattleProperty.IndependentSwordSkill2DamageRate);

    public double independentSwordSkill3DamageRate => getProperty(BattleProperty.IndependentSwordSkill3DamageRate);

    public double independentBladeSkill1DamageRate => getProperty(BattleProperty.IndependentBladeSkill1DamageRate);

    public double independentBladeSkill2DamageRate => getProperty(BattleProperty.IndependentBladeSkill2DamageRate);

    public double independentBladeSkill3DamageRate => getProperty(BattleProperty.IndependentBladeSkill3DamageRate);

    /// <summary>
    /// Counts only if no other weapon flag is set, the same order as in the plain sum.
    /// </summary>
    public double independentStickSkill1DamageRate => getProperty(BattleProperty.IndependentStickSkill1DamageRate);

    public double independentStickSkill2DamageRate => getProperty(BattleProperty.IndependentStickSkill2DamageRate);

    public double independentStickSkill3DamageRate => getProperty(BattleProperty.IndependentStickSkill3DamageRate);

    /// <summary>
    /// A hit gets exactly one of the three sums. One that is both skill and hitfly gets only the
    /// skill sum, and hitFlyDamage is left out; one without any of the flags gets 0.
    /// </summary>
    public double getDamageRate(HurtParameters ps) =>
        ps.skill ? getSkillDamageRate(ps) : ps.hitfly ? getHitflyDamageRate(ps) : ps.normal ? getNormalDamageRate(ps) : 0;

    /// <summary>
    /// 0 stands for no independent bonus, so the caller has to accept it for hits that aren't
    /// skills.
    /// </summary>
    public double getIndependentDamageRate(HurtParameters ps) => ps.skill ? getIndependentSkillDamageRate(ps) : 0;

    /// <summary>
    /// The bonus for a skill hit. If the hit has several weapons or skills as its source, the first one counts.
    /// </summary>
    public double getSkillDamageRate(HurtParameters ps) => skillDamageRate + ps switch
    {
        { fistSkill: true } => fistDamageRate + ps switch
        {
            { fistSkill1Source: true } => fistSkill1DamageRate + skill1DamageRate,
            { fistSkill2Source: true } => fistSkill2DamageRate + skill2DamageRate,
            { fistSkill3Source: true } => fistSkill3DamageRate + skill3DamageRate,
            _ => 0,
        },
        { swordSkill: true } => swordDamageRate + ps switch
        {
            { swordSkill1Source: true } => swordSkill1DamageRate + skill1DamageRate,
            { swordSkill2Source: true } => swordSkill2DamageRate + skill2DamageRate,
            { swordSkill3Source: true } => swordSkill3DamageRate + skill3DamageRate,
            _ => 0,
        },
        { bladeSkill: true } => bladeDamageRate + ps switch
        {
            { bladeSkill1Source: true } => bladeSkill1DamageRate + skill1DamageRate,
            { bladeSkill2Source: true } => bladeSkill2DamageRate + skill2DamageRate,
            { bladeSkill3Source: true } => bladeSkill3DamageRate + skill3DamageRate,
            _ => 0,
        },
        { stickSkill: true } => stickDamageRate + ps switch
        {
            { stickSkill1Source: true } => stickSkill1DamageRate + skill1DamageRate,
            { stickSkill2Source: true } => stickSkill2DamageRate + skill2DamageRate,
            { stickSkill3Source: true } => stickSkill3DamageRate + skill3DamageRate,
            _ => 0,
        },
        _ => 0,
    };

    /// <summary>
    /// Follows getSkillDamageRate branch by branch. Keep the order of the weapons and skills equal
    /// in both, or a hit with two weapon flags would count as one weapon here and as another there.
    /// For a second blade skill, 0.1 for skills, 0.2 for blades, 0.3 for that skill of blades and
    /// 0.05 for second skills give 0.65.
    /// </summary>
    public double getIndependentSkillDamageRate(HurtParameters ps) => independentSkillDamageRate + ps switch
    {
        { fistSkill: true } => independentFistDamageRate + ps switch
        {
            { fistSkill1Source: true } => independentFistSkill1DamageRate + independentSkill1DamageRate,
            { fistSkill2Source: true } => independentFistSkill2DamageRate + independentSkill2DamageRate,
            { fistSkill3Source: true } => independentFistSkill3DamageRate + independentSkill3DamageRate,
            _ => 0,
        },
        { swordSkill: true } => independentSwordDamageRate + ps switch
        {
            { swordSkill1Source: true } => independentSwordSkill1DamageRate + independentSkill1DamageRate,
            { swordSkill2Source: true } => independentSwordSkill2DamageRate + independentSkill2DamageRate,
            { swordSkill3Source: true } => independentSwordSkill3DamageRate + independentSkill3DamageRate,
            _ => 0,
        },
        { bladeSkill: true } => independentBladeDamageRate + ps switch
        {
            { bladeSkill1Source: true } => independentBladeSkill1DamageRate + independentSkill1DamageRate,
            { bladeSkill2Source: true } => independentBladeSkill2DamageRate + independentSkill2DamageRate,
            { bladeSkill3Source: true } => independentBladeSkill3DamageRate + independentSkill3DamageRate,
            _ => 0,
        },
        { stickSkill: true } => independentStickDamageRate + ps switch
        {
            { stickSkill1Source: true } => independentStickSkill1DamageRate + independentSkill1DamageRate,
            { stickSkill2Source: true } => independentStickSkill2DamageRate + independentSkill2DamageRate,
            { stickSkill3Source: true } => independentStickSkill3DamageRate + independentSkill3DamageRate,
            _ => 0,
        },
        _ => 0,
    };

    /// <summary>
    /// Only the first weapon that matches is added: with both fistNormalSource and
    /// swordNormalSource, the sword's bonus is left out. Without a weapon flag, hitFlyDamage alone
    /// remains.
    /// </summary>
    public double getHitflyDamageRate(HurtParameters ps) => hitFlyDamage + ps switch
    {
        { fistNormalSource: true } => fistHitflyDamageRate,
        { swordNormalSource: true } => swordHitflyDamageRate,
        { bladeNormalSource: true } => bladeHitflyDamageRate,
        { stickNormalSource: true } => stickHitflyDamageRate,
        _ => 0,
    };

    /// <summary>
    /// Tests the same flags in the same order as getHitflyDamageRate, so both take the same weapon
    /// for the same hit. With 0.1 for normal hits and 0.25 for sticks, a stick's hit gets 0.35.
    /// </summary>
    public double getNormalDamageRate(HurtParameters ps) => normalDamageRate + ps switch
    {
        { fistNormalSource: true } => fistNormalDamageRate,
        { swordNormalSource: true } => swordNormalDamageRate,
        { bladeNormalSource: true } => bladeNormalDamageRate,
        { stickNormalSource: true } => stickNormalDamageRate,
        _ => 0,
    };
}
