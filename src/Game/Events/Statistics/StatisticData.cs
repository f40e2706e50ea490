namespace Game.Events;

/// <summary>
/// The player's best stage at the start of an event's period. The tasks and rewards of that period depend on it, however far the
/// player comes meanwhile.
/// </summary>
public sealed class StatisticData : UnitSimpleData<StatisticConfig>
{
    /// <summary>The best stage by event, or by a part of one.</summary>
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
