namespace Game.Meta;

/// <summary>Counts the tea breaks that have extended the current boost.</summary>
public sealed class SpecTaskAdsData : UnitSimpleData<SpecTaskAdsConfig>
{
    public int count { get; private set; }

    public bool max => count >= config.count;

    public void reset() => count = 0;

    public void addCount() => count++;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("cnt", count);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = parameters.intValue("cnt");
    }
}
