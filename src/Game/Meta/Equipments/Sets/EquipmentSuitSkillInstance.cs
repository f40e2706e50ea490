/*
 * Adds the level table's values to the configured numbers of a bonus. Each number is computed on
 * reading, so it follows upgradeLevel at once, and nothing is written back to the shared config.
 * Loading the config must come before setting the level, because that is what gives upgradeData
 * its table.
 */
namespace Game.Meta;

/// <summary>The numbers of a set's bonus at one level.</summary>
public sealed class EquipmentSuitSkillInstance : UnitSimpleData<EquipmentSuitSkillConfig>
{
    public EquipmentSuitSkillUpgradeData upgradeData { get; } = new();

    public string name => LocalizedUtils.StringForKey(config.name);

    public int level => upgradeData.level;

    public int maxLevel => upgradeData.maxLevel;

    /// <summary>
    /// The key must be one of EquipmentSuitSkillUpgradeValueConfig.EffectKeys; the same holds for
    /// the numbers below.
    /// </summary>
    public float attackRate => config.attackRate + upgradeData.Now("attackRate");

    public float healthRate => config.healthRate + upgradeData.Now("healthRate");

    public float rate => config.rate + upgradeData.Now("rate");

    public float mul => config.mul + upgradeData.Now("mul");

    /// <summary>
    /// The cast drops the fraction of the added value: 1.9 adds 1.
    /// </summary>
    public int count => config.count + (int)upgradeData.Now("count");

    public string localizedDesc => config.Describe(attackRate, healthRate, rate, mul, count);

    /// <summary>Describes what the next level adds to the configured bonus, without that bonus itself.</summary>
    public string nextDesc => config.Describe(
        upgradeData.Next("attackRate"), upgradeData.Next("healthRate"), upgradeData.Next("rate"), upgradeData.Next("mul"),
        (int)upgradeData.Next("count"));

    public void upgradeLevel(int level = 1, bool replace = false) => upgradeData.upgradeLevel(level, replace);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        // The table may be null, if the bonus has none.
        upgradeData.Load(null, config.upgrade);
    }
}
