namespace Game.Meta;

/// <summary>The values of an inner art by level, and the cost of each level.</summary>
public sealed class MindUpgradeConfig : UnitConfig
{
    public static readonly UnitValueType[] Types = GrowthUpgrade.TypesOf<MindUpgradeValueConfig, MindUpgradeValueData>();

    /// <summary>Each level adds "baseExtra" x a power of "extra" to these values; to all others it adds "extra".</summary>
    public static readonly string[] Keys = ["attackRate", "healthRate"];

    public override UnitValueType[] types => Types;

    protected override void initializeValues(Dictionary<string, object?>? parameters)
    {
        base.initializeValues(parameters);
        foreach (var key in Keys)
            values.GetValueOrDefault(UnitValueType.Effect)?.effects.GetValueOrDefault(key)?.calType = UnitCalculate.EffectCal2;
    }
}

public sealed class MindUpgradeValueConfig : UnitValueConfig
{
    public static readonly string[] EffectKeys = ["count", "probability", "rate", "time", "attackRate", "healthRate", "target", "max"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class MindUpgradeValueData : UnitValueData;

public sealed class MindUpgradeData : GrowthUpgradeData<MindUpgradeConfig>
{
    public override UnitValueType[] types => MindUpgradeConfig.Types;
}
