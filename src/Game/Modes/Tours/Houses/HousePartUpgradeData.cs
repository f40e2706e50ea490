namespace Game.Modes;

/// <summary>The level of a part. Of several levels lost by ruins, only one can be restored at the price of a repair.</summary>
public sealed partial class HousePartUpgradeData : UnitSimpleData<HousePartUpgradeConfig>
{
    private const float RepairShare = 0.2f;

    [Saved] public int level { get; private set; }
    [Saved("rl")] public int ruinLevel { get; private set; }

    public int maxLevel => config.maxLevel;
    public bool isMaxLevel => level >= maxLevel;
    public bool needRecover => ruinLevel > 0;
    public double cost => config.cost[Math.Min(level, config.cost.Count - 1)];
    public double recoverCost => cost * RepairShare;

    public void upgradeLevel(int lv) => level += lv;

    public bool addRuinLevel(int lv)
    {
        if (level <= 0)
            return false;

        (level, ruinLevel) = (Math.Max(level - lv, 0), Math.Min(ruinLevel + lv, 1));
        return true;
    }

    public void recoverRuinLevel(int lv) => (level, ruinLevel) = (level + lv, Math.Max(ruinLevel - lv, 0));

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        level = config.level;
    }
}
