namespace Game.Store;

/// <summary>The levels of a battle bonus. The cost of a level is a number of uses.</summary>
public sealed class BattleAdsUpgradeConfig : UnitConfig
{
    internal static readonly UnitValueType[] Types =
        GrowthUpgrade.TypesOf<BattleAdsUpgradeValueConfig, BattleAdsUpgradeValueData>();

    public override UnitValueType[] types => Types;
}

public sealed class BattleAdsUpgradeValueConfig : UnitValueConfig
{
    private static readonly string[] Keys = [UnitValueType.Rate];

    public override string[] effectKeys => Keys;
}

public sealed class BattleAdsUpgradeValueData : UnitValueData;

public sealed class BattleAdsUpgradeData : GrowthUpgradeData<BattleAdsUpgradeConfig>
{
    public override UnitValueType[] types => BattleAdsUpgradeConfig.Types;
}
