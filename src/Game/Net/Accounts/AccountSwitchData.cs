namespace Game.Net;

/// <summary>Counts the day's changes to another saved game.</summary>
public sealed partial class AccountSwitchData : UnitSimpleData<AccountSwitchConfig>
{
    [Saved] public int count { get; private set; }

    public UpdateTimeObject refreshTimeObject { get; private set; } = null!;

    public event Action? changeCountEvent;

    public bool canRefresh => NTPManager.Instance.isEffective && NTPManager.Instance.time >= refreshTimeObject.targetTime;

    public bool canSwitch => count < (config?.limit ?? 0) || canRefresh;

    public bool lastSwitchChance => (config?.limit ?? 0) == count + 1;

    public override void initialize()
    {
        base.initialize();
        refreshTimeObject = new UpdateTimeObject { name = "accountTimeObject" };
        refreshTimeObject.startEvent += () => SetCount(0);
    }

    public void addSwitchCount() => SetCount(count + 1);

    public void updateByNtpTime(int ntpTime) => refreshTimeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["targetTime"] = refreshTimeObject.targetTime;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        refreshTimeObject.start();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        refreshTimeObject.targetTime = parameters.intValue("targetTime");
    }

    private void SetCount(int value)
    {
        count = value;
        changeCountEvent?.Invoke();
    }
}
