/*
 * Declares which battle properties a hero has and passes changes in some of them on to the ones
 * that count. After startProperty has subscribed hero_changePropertyEvent, a change in a property
 * listed in Feeders is written into its target under the feeder's key, and a change in either
 * dodge property goes to ins. stopProperty ends this. The other methods only read: they build a
 * snapshot, or work out what a smithing rate would add.
 */
namespace Game.Battle;

/// <summary>
/// The hero's battle properties. Each part of the player's growth has a property of its own, so that it can be displayed, and
/// feeds the property that counts in battle.
/// </summary>
public partial class Hero
{
    /// <summary>For each such property: the property that it feeds, the key, and whether it counts as earned over time.</summary>
    private static readonly Dictionary<string, (string Into, string Key, BattlePropertySource Source)> Feeders = new()
    {
        [BattleProperty.TrainingAttack] = (BattleProperty.Attack, "training", BattlePropertySource.Education),
        [BattleProperty.TrainingHealth] = (BattleProperty.Health, "training", BattlePropertySource.Education),
        [BattleProperty.EquipmentAttack] = (BattleProperty.Attack, "equipment", BattlePropertySource.Normal),
        [BattleProperty.EquipmentHealth] = (BattleProperty.Health, "equipment", BattlePropertySource.Normal),
        [BattleProperty.MindAttackRate] = (BattleProperty.AttackRate, "mind", BattlePropertySource.Education),
        [BattleProperty.MindHealthRate] = (BattleProperty.HealthRate, "mind", BattlePropertySource.Education),
        [BattleProperty.BookAttackRate] = (BattleProperty.AttackRate, "book", BattlePropertySource.Education),
        [BattleProperty.BookHealthRate] = (BattleProperty.HealthRate, "book", BattlePropertySource.Education),
        [BattleProperty.StickerAttackRate] = (BattleProperty.AttackRate, "sticker", BattlePropertySource.Education),
        [BattleProperty.StickerHealthRate] = (BattleProperty.HealthRate, "sticker", BattlePropertySource.Education),
        [BattleProperty.VanityAttack] = (BattleProperty.Attack, "vanity", BattlePropertySource.Education),
        [BattleProperty.VanityHealth] = (BattleProperty.Health, "vanity", BattlePropertySource.Education),
        [BattleProperty.WeaponExpAttack] = (BattleProperty.Attack, "weaponExp", BattlePropertySource.Education),
    };

    /// <summary>
    /// Static fields are initialised in the order they are written, and this list reads
    /// Feeders.Keys, so it must stay below Feeders; above it, Feeders would still be null and the
    /// type would fail to load. A new feeder joins the list by itself.
    /// </summary>
    private static readonly string[] HeroPropertyObjs =
    [
        .. EquipmentUpgradeValueConfig.EffectKeys,
        .. Feeders.Keys,
        BattleProperty.MinDodge, BattleProperty.AttackToBossDamageRate, BattleProperty.AttackToFoeDamageRate, BattleProperty.DamageReduce,
        BattleProperty.FistNormalDamageRate, BattleProperty.SwordNormalDamageRate, BattleProperty.BladeNormalDamageRate,
        BattleProperty.StickNormalDamageRate, BattleProperty.FistHitflyDamageRate, BattleProperty.BladeHitflyDamageRate,
        BattleProperty.SwordHitflyDamageRate, BattleProperty.StickHitflyDamageRate, BattleProperty.sdlDamageRate,
        BattleProperty.tlzDamageRate, BattleProperty.ljSignCount, BattleProperty.minLjSignCount, BattleProperty.ljDamageRate,
        BattleProperty.ljTime, BattleProperty.ljCount, BattleProperty.jqybDamageRate, BattleProperty.jqybCount,
        BattleProperty.sdlTriggerCount, BattleProperty.sdlCount, BattleProperty.ZWJZNormalDamageRate, BattleProperty.FgDamageRate,
        BattleProperty.MultiDotDamageRate, BattleProperty.MultiLayerDotDamageRate, BattleProperty.XiXueRate, BattleProperty.TsDamageRate,
        BattleProperty.IndependentTsDamageRate, BattleProperty.DingShenTime, BattleProperty.SkillDingShenTime,
        BattleProperty.SignExtraRateBySkill, BattleProperty.SignExtraRateByAtk, BattleProperty.MinCritChance,
        BattleProperty.BookXiXueExtraRate, BattleProperty.IndependentDotDamageRate, BattleProperty.IndependentSkillDamageRate,
        BattleProperty.IndependentFistDamageRate, BattleProperty.IndependentSwordDamageRate, BattleProperty.IndependentBladeDamageRate,
        BattleProperty.IndependentStickDamageRate, BattleProperty.IndependentFistSkill1DamageRate,
        BattleProperty.IndependentFistSkill2DamageRate, BattleProperty.IndependentFistSkill3DamageRate,
        BattleProperty.IndependentSwordSkill1DamageRate, BattleProperty.IndependentSwordSkill2DamageRate,
        BattleProperty.IndependentSwordSkill3DamageRate, BattleProperty.IndependentBladeSkill1DamageRate,
        BattleProperty.IndependentBladeSkill2DamageRate, BattleProperty.IndependentBladeSkill3DamageRate,
        BattleProperty.IndependentStickSkill1DamageRate, BattleProperty.IndependentStickSkill2DamageRate,
        BattleProperty.IndependentStickSkill3DamageRate, BattleProperty.IndependentSkill1DamageRate,
        BattleProperty.IndependentSkill2DamageRate, BattleProperty.IndependentSkill3DamageRate, BattleProperty.IndependentSignExtraRate,
        BattleProperty.IndependentSignExtraRateBySkill, BattleProperty.IndependentSignExtraRateByAtk,
        BattleProperty.IndependentSignExtraRateByDodge,
    ];

    /// <summary>
    /// Left out of the snapshot, which gives attack and health as totals taken from ins.
    /// </summary>
    private static readonly string[] RatesOfAttackAndHealth =
        [BattleProperty.AttackRate, BattleProperty.IndependentAttackRate, BattleProperty.HealthRate, BattleProperty.IndependentHealthRate];

    /// <summary>
    /// Replaces the base list instead of extending it, so a property that the hero needs must be in
    /// HeroPropertyObjs.
    /// </summary>
    public override IReadOnlyList<string> propertyObjs => HeroPropertyObjs;

    /// <summary>
    /// The configured count is added to the base count, whereas the range below is scaled.
    /// </summary>
    public override int hitFlyCount => heroConfig.hitfly.count + base.hitFlyCount;

    /// <summary>
    /// The base value acts as a fraction on top of the configured range: 2 with a base value of 0.5
    /// gives 3.
    /// </summary>
    public override float hitFlyRange => heroConfig.hitfly.range * (1 + base.hitFlyRange);

    /// <summary>The current values of all properties, with attack and health as they count in battle.</summary>
    public Dictionary<string, double> getPropertySnapShot()
    {
        // This is a new dictionary, so the removals and replacements below leave the hero's own
        // properties alone.
        var now = properties.ToDictionary(static property => property.Key, static property => property.Value.result);
        foreach (var counted in RatesOfAttackAndHealth)
            now.Remove(counted);
        // The indexer replaces the plain property result, or adds the entry if there was none.
        now[BattleProperty.Attack] = ins.attack;
        now[BattleProperty.Health] = ins.maxHealth;
        return now;
    }

    /// <summary>The attack that a smithed skill with this rate would add.</summary>
    public double getDeltaAttackBySmith(double rate) => ins.attackObj.baseRateResult * ins.attackObj.baseResult * rate;

    /// <summary>
    /// The rate applies to the base value after its base rate: with a base of 1000, a base rate of
    /// 1.5 and a rate of 0.1, the gain is 150.
    /// </summary>
    public double getDeltaHealthBySmith(double rate) =>
        ins.healthObj.maxObj.baseRateResult * ins.healthObj.maxObj.baseResult * rate;

    public override void startProperty()
    {
        // The base starts first, so changes that it makes while starting don't reach the handler.
        base.startProperty();
        changePropertyEvent += hero_changePropertyEvent;
    }

    public override void stopProperty()
    {
        // Unsubscribed before the base stops, so that changes made during its shutdown no longer
        // feed attack or health.
        changePropertyEvent -= hero_changePropertyEvent;
        base.stopProperty();
    }

    /// <summary>
    /// Feeds one step only, because no target in Feeders is itself a feeder, so writing to it can't
    /// set off a chain or a loop. If TrainingAttack becomes 120, for example, 120 goes into Attack
    /// under "training" with the Education source.
    /// </summary>
    private void hero_changePropertyEvent(string property, BattlePropertyObject obj, bool byExtraRate)
    {
        // Either property triggers the same calculation, which makes minDodge a floor: dodge 0.1
        // with minDodge 0.25 passes on 0.25.
        if (property is BattleProperty.Dodge or BattleProperty.MinDodge)
            ins.addDodgeByUnit(Math.Max(dodge, minDodge));
        else if (Feeders.TryGetValue(property, out var feeder))
            setPropertyValue(feeder.Into, feeder.Key, obj.result, source: feeder.Source);
    }
}
