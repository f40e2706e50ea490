namespace Game.Meta;

/// <summary>The player's new beginnings.</summary>
// TODO: new beginnings - when the next one is due, and the properties that they bring
public sealed class ResetData : UnitSimpleData<ResetConfig>
{
    /// <summary>So many until now.</summary>
    public int count { get; private set; }

    /// <summary>What they have brought the hero together, by battle property.</summary>
    public Dictionary<string, double> getPropertyReward() => [];

    public void addCount(int cnt) => count += cnt;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("count", count);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        count = 0;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = parameters.intValue("count");
    }
}
