/*
 * Holds the saved state of one house and guards its changes. Status goes from Lock to Unlock to
 * Pass through one shared method, and part changes are refused once the house is passed. Each
 * accepted change raises its event after the state is updated and returns true, which tells the
 * caller to save and pay. Parts and chests are kept by id in dictionaries, with ordered lists
 * rebuilt from them for totals and searches.
 */
namespace Game.Modes;

public enum HouseStatus { Lock, Unlock, Pass }

/// <summary>A house with its parts and chests. Once it is passed, it never changes.</summary>
public sealed partial class HouseData : UnitSimpleData<HouseConfig>
{
    public event Action<HouseData>? unlockEvent;
    public event Action<HouseData>? upgradeEvent;
    public event Action<HouseData>? passEvent;
    public event Action<HouseData, HousePartData>? ruinPartEvent;
    public event Action<HouseData, HousePartData>? recoverPartEvent;

    [Saved] public HouseStatus status { get; private set; }
    public Dictionary<int, HousePartData> part { get; } = [];
    public List<HousePartData> partList { get; private set; } = [];
    public Dictionary<int, HouseStageData> stage { get; } = [];
    public List<HouseStageData> stageList { get; private set; } = [];
    public HouseData? prev { get; set; }
    public HouseData? next { get; set; }

    public string name => config.localizedName;
    public bool lockStatus => status == HouseStatus.Lock;
    public bool unlockStatus => status == HouseStatus.Unlock;
    public bool passStatus => status == HouseStatus.Pass;
    public int currentPartLevel => partList.Sum(static one => one.level);
    public int totalPartLevel => partList.Sum(static one => one.maxLevel);

    /// <summary>
    /// Uses the first entry of the basic reward, which must therefore exist. With a count of 100, a
    /// rate of 2 and a part cost of 1.5, getCost gives 300.
    /// </summary>
    private double BaseCost => config.basic[0].count * config.rate;

    public double getCost(HousePartData part) => BaseCost * part.upgradeData.cost;

    public double getRecoverCost(HousePartData part) => BaseCost * part.upgradeData.recoverCost;

    /// <summary>The silver for a part's repair if it is ruined, else for its next level.</summary>
    public double PriceOf(HousePartData part) => part.needRecover ? getRecoverCost(part) : getCost(part);

    /// <summary>
    /// Matches the exact level only; a total of 6 does not find the chest at 5.
    /// </summary>
    public HouseStageData? getStageRewardByLevel(int level) => stageList.Find(one => one.config.level == level);

    /// <summary>
    /// The list is sorted by level, so this is the lowest unclaimed chest, or null when all are
    /// claimed.
    /// </summary>
    public HouseStageData? getNextStageReward() => stageList.Find(static one => one.status != HouseStageDataStatus.Claimed);

    public bool unlock() => Change(HouseStatus.Lock, HouseStatus.Unlock, unlockEvent);

    public bool pass() => Change(HouseStatus.Unlock, HouseStatus.Pass, passEvent);

    public bool upgradeLevel(HousePartData part, int level)
    {
        // The status is tested first, so a passed house never reaches the call that would change
        // the part.
        if (passStatus || !part.upgradeLevel(level))
            return false;

        upgradeEvent?.Invoke(this);
        return true;
    }

    public bool addRuinLevel(HousePartData part, int level)
    {
        if (passStatus || !part.addRuinLevel(level))
            return false;

        ruinPartEvent?.Invoke(this, part);
        return true;
    }

    /// <summary>
    /// The part itself decides whether the repair is possible; no silver is taken here.
    /// </summary>
    public bool recoverRuinLevel(HousePartData part, int level)
    {
        if (passStatus || !part.recoverRuinLevel(level))
            return false;

        recoverPartEvent?.Invoke(this, part);
        return true;
    }

    /// <summary>
    /// The lists are snapshots of the dictionaries: an entry added later is missing from the totals
    /// until this runs again.
    /// </summary>
    protected override void updateValue()
    {
        partList = part.ById();
        stageList = [.. stage.Values.OrderBy(static one => one.config.level)];
    }

    /// <summary>
    /// The part configs come from the house's band, which HouseConfig.reload assigns; before that
    /// the dictionary is empty.
    /// </summary>
    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "part", part, config.part);
        loadUserDataByDict(saved, "stage", stage, config.stage);
    }

    /// <summary>
    /// Sets the status before calling the listeners, so they read the new value, and repeating the
    /// same step from a listener returns false. Lock cannot jump to Pass, since each step names its
    /// required starting status.
    /// </summary>
    private bool Change(HouseStatus from, HouseStatus to, Action<HouseData>? listeners)
    {
        if (status != from)
            return false;

        status = to;
        listeners?.Invoke(this);
        return true;
    }
}
