namespace Game.Events;

/// <summary>
/// The highest stage that the player had won when a period of an event began. Tasks and rewards of that period go by it, however
/// far he comes meanwhile.
/// </summary>
public sealed class StatisticData : UnitSimpleData<StatisticConfig>
{
    /// <summary>By event, or by a part of one.</summary>
    private Dictionary<string, int> periodStartPlayerMaxStage = [];

    public void setPlayerMaxStage(string module_, int playerMaxStage) => periodStartPlayerMaxStage[module_] = playerMaxStage;

    public bool tryGetPlayerMaxStage(string module_, out int maxStage) =>
        periodStartPlayerMaxStage.TryGetValue(module_, out maxStage);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("periodStartPlayerMaxStage", periodStartPlayerMaxStage);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        periodStartPlayerMaxStage = parameters.stringIntDictValue("periodStartPlayerMaxStage");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        periodStartPlayerMaxStage = [];
    }
}
