/*
 * Keeps how often each item was bought and when its shelf is refilled. updateByNtpTime hands the
 * time to the timer of each shelf, and the timer's startEvent sets the counts of that shelf back
 * to 0. The target time is saved as "tt" and, after loading, passed on to a new timer by
 * updateValue.
 */
namespace Game.Social;

/// <summary>The player's purchases in the clan's store since each shelf was refilled.</summary>
public sealed class ClanStoreData : UnitSimpleData<ClanStoreConfig>
{
    public Dictionary<int, ClanStoreModuleData> storeModules { get; } = [];

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = false;
        // The |= calls each shelf's update even after one has reported a change; a
        // short-circuiting || would skip the rest.
        foreach (var shelf in storeModules.Values)
            changed |= shelf.updateByNtpTime(ntpTime);
        return changed;
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, "storeModules", storeModules, config.storeModules);
}

public sealed class ClanStoreModuleData : UnitSimpleData<ClanStoreModuleConfig>
{
    /// <summary>
    /// Only carries the loaded value to updateValue. The current target is the one in timeObject.
    /// </summary>
    private int targetTime;

    public Dictionary<int, ClanStoreItemData> storeItems { get; } = [];

    /// <summary>The timer until the next refill.</summary>
    public UpdateTimeObject timeObject { get; private set; } = new();

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        // Taken from the timer, which may have moved on since loading, and written before the base
        // class returns the data.
        cacheData.setInt("tt", timeObject.targetTime);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        targetTime = parameters.intValue("tt");
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, "storeItems", storeItems, config.storeItems);

    protected override void updateValue()
    {
        // The new timer has no listeners yet, so the reset of the counts is attached again.
        timeObject =
            new UpdateTimeObject { name = nameof(ClanStoreModuleData), type = config.refreshType, targetTime = targetTime };
        timeObject.startEvent += startEvent;
        if (targetTime == 0)
            timeObject.start(invoke: false);
    }

    private void startEvent()
    {
        foreach (var item in storeItems.Values)
            item.resetStoreItem();
    }
}

public sealed partial class ClanStoreItemData : UnitSimpleData<ClanStoreItemConfig>
{
    [Saved("c")] public int count { get; private set; }

    /// <summary>
    /// With a maxCount of 5 and a count of 3, 2 remain. It is negative if maxCount is below the
    /// saved count, which canPurchase treats as sold out.
    /// </summary>
    public int remainCount => config.maxCount - count;

    public bool canPurchase => remainCount > 0;

    public void addCount(int cnt) => count += cnt;

    public void resetStoreItem() => count = 0;
}
