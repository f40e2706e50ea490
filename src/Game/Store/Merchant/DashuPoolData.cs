/*
 * Draws random store items by weight from a pool that shrinks with each draw. In a shelf refresh
 * StartDraw runs first, then draw once per wanted item: it filters curPool through Fits, and Take
 * uses up the chosen entry and returns its item or goes on drawing in the pool it points to. That
 * hop goes through moduleData, which must be set before drawing. The remaining entries and the key
 * flag are saved, while cacheDrawData only serves the current refresh.
 */
namespace Game.Store;

/// <summary>The remaining entries of one of the merchant's pools.</summary>
public sealed partial class DashuPoolData : UnitSimpleData<DashuPoolConfig>, IUpdateTimeObject
{
    /// <summary>
    /// Counts hops to other pools and refills together, so pools that point to each other can't
    /// recurse forever.
    /// </summary>
    private const int DeepestDraw = 10;
    private const int HighestPricedStage = 9999;

    /// <summary>Drawn since the shelf's refresh began.</summary>
    private readonly List<DashuPoolItemConfig> cacheDrawData = [];

    [Saved("ktt")] private UpdateTimeObject keyTimeObj { get; } = new() { name = "dashuKey" };

    public DashuPoolData() => keyTimeObj.startEvent += () => hadDrawKey = false;

    /// <summary>Not drawn yet.</summary>
    public List<DashuPoolItemConfig> curPool { get; private set; } = [];

    [Saved("hdk")] public bool hadDrawKey { get; private set; }

    public StoreDashuModuleData moduleData { get; internal set; } = null!;

    /// <summary>Called when the shelf begins a refresh.</summary>
    public void StartDraw(EducationData educationData)
    {
        // The other types carry their remaining entries over from the previous refresh.
        if (config.type == DashuPoolType.Normal)
            resetDraw(educationData);
        cacheDrawData.Clear();
    }

    /// <returns>Null if no entry is suitable for the player.</returns>
    public StoreItemData? draw(EducationData educationData, int depth = 0)
    {
        if (depth >= DeepestDraw)
        {
            Log.Error("在抽取商品时，迭代次数过多（>10)");
            return null;
        }

        // Unsuitable entries stay in curPool and may fit at a later draw.
        if (curPool.FindAll(entry => Fits(entry, educationData)).getRandomOneByWeight() is { } drawn)
            return Take(drawn, educationData, depth);
        if (config.type != DashuPoolType.Pickout)
            return null;

        resetDraw(educationData);
        // A refill in mid-refresh must not offer the same entry twice: if 3 was the last one left
        // of 1, 2 and 3 and has just been drawn, only 1 and 2 return.
        curPool.RemoveAll(cacheDrawData.Contains);
        return curPool.Exists(entry => Fits(entry, educationData)) ? draw(educationData, depth + 1) : null;
    }

    public bool updateByNtpTime(int ntpTime) => keyTimeObj.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        // A theme's entries are not saved: their ids would be read as those of the pool's own.
        cacheData["curPool"] = curPool.Where(config.item.ContainsValue).Select(static entry => entry.id).ToList();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        keyTimeObj.start(invoke: false);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        curPool = [.. parameters.intListValue("curPool").Where(config.item.ContainsKey).Select(entry => config.item[entry])];
    }

    private void resetDraw(EducationData educationData)
    {
        curPool = [.. config.item.Values];
        if (ArenaSeason.Of(educationData) is { } season && config.rankItem.TryGetValue(season.Id, out var themed))
            curPool.AddRange(themed.Values);
    }

    /// <summary>
    /// Both stage bounds are inclusive. An entry without a found item skips the usefulness test.
    /// </summary>
    private bool Fits(DashuPoolItemConfig entry, EducationData hub) =>
        hub.StoreStage >= entry.beginStage && hub.StoreStage <= entry.endStage
        && !(entry.key && hadDrawKey)
        && !(entry.sutongwan && hub.HasAllPills)
        && !(entry.sutongwanPool && !hub.HasAllPills)
        && (moduleData.Store.getData(entry.itemId) is not { } item || hub.IsOfUse(item.reward))
        && (entry.themeWeapon == IC.NotFound || entry.themeWeapon == ArenaSeason.Of(hub)?.WeaponType);

    private StoreItemData? Take(DashuPoolItemConfig entry, EducationData hub, int depth)
    {
        // The entry is used up even if the pool it points to then yields null.
        curPool.Remove(entry);
        cacheDrawData.Add(entry);
        hadDrawKey |= entry.key;
        if (entry.itemId == IC.NotFound)
            return moduleData.pools.GetValueOrDefault(entry.poolId)?.draw(hub, depth + 1);

        var item = moduleData.Store.getData(entry.itemId);
        // Stage 50 gives 250, and stage 12000 is capped to 9999 and gives 10199.
        item?.lastDrawStage = Math.Min(hub.StoreStage, HighestPricedStage) + StoreItemData.DrawStageLead;
        return item;
    }
}
