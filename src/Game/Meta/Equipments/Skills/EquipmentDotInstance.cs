namespace Game.Meta;

/// <summary>The damage over time that hits with one of the player's weapons apply.</summary>
public sealed class EquipmentDotInstance : EquipmentPower<DotConfig, DotUpgradeConfig>
{
    private const string Wound = "blade";

    public DotUpgradeData upgradeData { get; } = new();

    /// <summary>What a hit applies to a foe. <see cref="EquipmentInstance.dotObjs"/> sets its strength and source.</summary>
    public Dictionary<string, UnitDotCreateObject> dotObjects { get; } = [];

    public float actualDamageRate => config.damageRate * (1 + upgradeData.Now("damageRate"));

    protected override LevelData<DotUpgradeConfig> Levels => upgradeData;

    protected override DotUpgradeConfig? Table => config.upgrade;

    protected override DescObject Describe() => config.Describe(() => actualDamageRate);

    protected override void updateValue()
    {
        base.updateValue();
        dotObjects[Wound] = new UnitDotCreateObject { key = Wound, dotConfig = config, interval = config.interval, count = config.count };
    }
}
