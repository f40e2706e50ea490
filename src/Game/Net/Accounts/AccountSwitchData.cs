/*
 * Keeps a saved count and the timer object whose startEvent sets it back to 0. initialize must run
 * first, since saving and both ways of reloading use the timer that it creates.
 */
namespace Game.Net;

/// <summary>Counts the day's changes to another saved game.</summary>
public sealed partial class AccountSwitchData : UnitSimpleData<AccountSwitchConfig>
{
    [Saved] public int count { get; private set; }

    public UpdateTimeObject refreshTimeObject { get; private set; } = null!;

    public event Action? changeCountEvent;

    public override void initialize()
    {
        base.initialize();
        refreshTimeObject = new UpdateTimeObject { name = "accountTimeObject" };
        refreshTimeObject.startEvent += () => SetCount(0);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // The timer is no [Saved] member, so its target is written by hand; reloadDataByData reads
        // it back under the same key.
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
        // Changed before the event, so that listeners read the new count. The event also fires if
        // the value is the same.
        count = value;
        changeCountEvent?.Invoke();
    }
}
