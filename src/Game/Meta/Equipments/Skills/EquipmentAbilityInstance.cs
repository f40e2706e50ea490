/*
 * Computes the numbers of an owned ability from its configuration, the affixes its piece returns
 * for order 4, and the shares in upgradeData. The numbers are worked out on each read and not
 * stored here. Levels and Table hand the level data and its table to the base class.
 */
namespace Game.Meta;

/// <summary>An ability of one of the player's pieces. Its numbers include level and smithing.</summary>
public sealed partial class EquipmentAbilityInstance : EquipmentPower<EquipmentAbilityConfig, EquipmentAbilityUpgradeConfig>
{
    /// <summary>Affixes address skills by order: 1 to 3 are the weapon's skills, 4 is its ability.</summary>
    public const int order = 4;

    public event Action? upgradeLevelAction;

    public EquipmentAbilityUpgradeData upgradeData { get; } = new();

    /// <summary>
    /// The affix is added before the level's share, so levels raise it too: (2 + 0.5) * (1 + 0.1) =
    /// 2.75.
    /// </summary>
    public float finalMul => (config.mul + mulBySmith) * (1 + upgradeData.Now("mul"));

    public float finalMul1 => config.mul1 * (1 + upgradeData.Now("mul1"));

    public float actualAttackRate => (config.attackRate + attackRateBySmith) * (1 + upgradeData.Now("attackRate"));

    public int finalSignCount => config.count + signCountBySmith;

    /// <summary>
    /// Both ends of the range move by the same affix bonus: 2 to 4 with a bonus of 1 becomes 3 to
    /// 5.
    /// </summary>
    public int finalSignMinCount => config.minCount + signCountBySmith;

    public int finalSignMaxCount => config.maxCount + signCountBySmith;

    public float finalDuration => durationBySmith;

    public float finalRate => config.rate + rateBySmith;

    public float finalRate1 => config.rate1;

    public float mulBySmith => (float)instance.getMulBySmith(order);

    public float attackRateBySmith => (float)instance.getAttackRateBySmith(order);

    public int signCountBySmith => instance.getSignCountBySmith(order);

    public float durationBySmith => (float)instance.getDurationBySmith(order);

    public float rateBySmith => (float)instance.getRateBySmith(order);

    public float attackRate1BySmith => (float)instance.getAttackRate1BySmith(order);

    protected override LevelData<EquipmentAbilityUpgradeConfig> Levels => upgradeData;

    protected override EquipmentAbilityUpgradeConfig? Table => config.upgrade;

    public override void upgradeLevel(int level, bool replace)
    {
        base.upgradeLevel(level, replace);
        // Raised after the base call, so listeners run once it has finished.
        upgradeLevelAction?.Invoke();
    }

    /// <summary>
    /// The config registers [mul1] and [attackRate] with unraised numbers; the calls below register
    /// them again with this piece's, so they have to come after it.
    /// </summary>
    protected override DescObject Describe() => config.Describe(refresh: true)
        .Number("[mul]", () => finalMul)
        .Number("[mul1]", () => finalMul1)
        .Percent("[attackRate]", () => actualAttackRate);
}
