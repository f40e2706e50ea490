namespace Game.Meta;

/// <summary>The level of the player's breakthrough, and how many breakthroughs he has made.</summary>
public sealed class BreakthroughData : UnitData<BreakthroughConfig>
{
    public override UnitValueType[] types => BreakthroughConfig.Types;

    public int count { get; private set; }

    public EnergyData energyData => EnergyDataHandler.Instance.dataRoot.getData(config.energy)!;

    /// <summary>The level; its effect is the number of charges that can be stored.</summary>
    public UnitValueData energyUpgradeData => values[UnitValueType.EnergyLimit];

    public int level => energyUpgradeData.level;

    /// <summary>The number of pills for the next level.</summary>
    public double upgradeCost => energyUpgradeData.cost;

    public bool isMaxLevel => energyUpgradeData.isMaxLevel;

    /// <summary>The number of pills for all remaining levels.</summary>
    public double costNeedForMaxLevel =>
        Enumerable.Range(level, energyUpgradeData.maxLevel - level).Sum(energyUpgradeData.config.getCost);

    public void onBreakthrough() => count++;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("count", count);
        return base.toCacheData();
    }

    protected override void reloadDataOverByData(Dictionary<string, object?>? parameters) => count = parameters.intValue("count");

    protected override void reloadDataOverByConfig() => count = 0;
}
