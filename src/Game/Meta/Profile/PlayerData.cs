namespace Game.Meta;

/// <summary>Who the player is for others.</summary>
// TODO: player's profile - portraits, titles, the days he came
public sealed class PlayerData : UnitSimpleData<PlayerConfig>
{
    private const double GemsForAnotherName = 300;

    public event Action? updateShowNameEvent;

    public string showName { get; private set; } = "";

    public bool modifiedShowName { get; private set; }

    public int nameModifyCount { get; private set; }

    public bool hadPopRateWindow { get; set; }

    public bool hadPopBindRemindWindow { get; set; }

    /// <summary>Names of his that the server has refused.</summary>
    public List<string> historyIllegalName { get; private set; } = [];

    /// <summary>In gems. The first change is free.</summary>
    public double nameModifierCost => nameModifyCount == 0 ? 0 : GemsForAnotherName;

    private static string initShowName => LocalizedUtils.Format("江湖小虾米{0}", 9999 + RandomSync.randomSharedInstance.Next(999));

    public void updateShowName(string name)
    {
        HttpConfig.userName = showName = name;
        modifiedShowName = true;
        nameModifyCount++;
        updateShowNameEvent?.Invoke();
    }

    public void updateHistoryIllegalName(string name) => historyIllegalName.Add(name);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["showName"] = showName;
        cacheData.setBool("modifiedShowName", modifiedShowName);
        cacheData.setInt("nameModifyCount", nameModifyCount);
        cacheData.setBool("hadPopRateWindow", hadPopRateWindow);
        cacheData.setBool("hadPopBindRemindWindow", hadPopBindRemindWindow);
        cacheData.setList("historyIllegalName", historyIllegalName);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig() => reloadDataByData(null);

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        showName = parameters.stringValue("showName", null) ?? initShowName;
        modifiedShowName = parameters.boolValue("modifiedShowName");
        nameModifyCount = parameters.intValue("nameModifyCount");
        hadPopRateWindow = parameters.boolValue("hadPopRateWindow");
        hadPopBindRemindWindow = parameters.boolValue("hadPopBindRemindWindow");
        historyIllegalName = parameters.stringListValue("historyIllegalName");
    }
}
