
/*
 * Gives a unit health and a set of named properties that change its fighting values. The getters
 * read through getProperty, so a change made with setPropertyValue shows at the next read. hurt
 * passes a hit to healthIns, which changes the health, and then to the base class. The empty
 * virtual methods let subclasses react without callers having to test for the kind of unit.
 */
namespace Game.Battle;

/// <summary>A unit that lives and can be killed: the hero, foes and allies.</summary>
// TODO: health
public partial class HealthUnit : InsUnit
{
    /// <summary>
    /// Holds only properties that have been set; the others are answered from their configuration.
    /// </summary>
    private readonly Dictionary<string, BattlePropertyObject> properties = [];

    /// <summary>May add to a hit's <see cref="UnitHurtParameters.extraRate"/>.</summary>
    public Action<UnitHurtParameters>? calExtraDamageRateByHurtParametersAction { get; set; }

    /// <summary>
    /// The cast throws if unitIns is of another type, so a subclass must be given a HealthUnitIns.
    /// </summary>
    public HealthUnitIns healthIns => (HealthUnitIns)unitIns;

    /// <summary>Multiplies every hit that the unit takes.</summary>
    public float damageRecieve { get; set; } = 1;

    public virtual bool invincible { get; set; }

    public double damageReduce => getProperty(BattleProperty.DamageReduce);

    public double attackToBossDamageRate => getProperty(BattleProperty.AttackToBossDamageRate);

    public double attackToFoeDamageRate => getProperty(BattleProperty.AttackToFoeDamageRate);

    public double dotDamageRate => getProperty(BattleProperty.DotDamageRate);

    public double independentDotDamageRate => getProperty(BattleProperty.IndependentDotDamageRate);

    public double multiDotDamageRate => getProperty(BattleProperty.MultiDotDamageRate);

    public double multiLayerDotDamageRate => getProperty(BattleProperty.MultiLayerDotDamageRate);

    public float dotTime => (float)getProperty(BattleProperty.DotTime);

    /// <summary>
    /// Both the unit and its healthIns must be active; hurt relies on this to turn hits away.
    /// </summary>
    public override bool active => base.active && healthIns.active;

    /// <summary>
    /// A key that was never set gives its configured baseValue, and reading it creates no entry.
    /// </summary>
    public double getProperty(string key) =>
        properties.TryGetValue(key, out var property) ? property.result : BattleProperty.GetConfig(key).baseValue;

    /// <summary>
    /// Each subKey names one contribution to the property, and the first one for a key creates the
    /// entry. What counts is the combined result, not the value passed here.
    /// </summary>
    public void setPropertyValue(string key, string subKey, double value, bool byAdd = false, int source = BattlePropertySource.Normal)
    {
        if (!properties.TryGetValue(key, out var property))
            properties[key] = property = new BattlePropertyObject(key);
        property.set(subKey, value, byAdd, source);
    }

    /// <summary>What the unit's properties add to a hit of that kind.</summary>
    public double getDamageRate(HurtParameters ps) => getProperty(ps.skill ? BattleProperty.SkillDamageRate : BattleProperty.NormalDamageRate);

    /// <summary>What else multiplies it.</summary>
    public double getIndependentDamageRate(HurtParameters ps) =>
        ps.skill ? getProperty(BattleProperty.IndependentSkillDamageRate) : 0;

    public bool isBackToTarget(Unit target) => false;

    public virtual void triggerInvincibleDefense() { }

    public virtual void triggerDodge(UnitHurtParameters parameters, DodgeData dodge) { }

    public virtual void addSign(int baseCount = 1, int count = 1, int source = 0, int animeLevel = 0) { }

    public override UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        // An inactive unit loses no health, and the base class isn't told of the hit; the caller
        // gets its parameters back.
        if (!active)
            return parameters;

        // The real change must be worked out before healthIns uses the parameters. The base class
        // comes last and so meets the unit with its health already changed.
        parameters.calRealChange();
        healthIns.changeHealthByHurt(parameters);
        return base.hurt(parameters);
    }
}
