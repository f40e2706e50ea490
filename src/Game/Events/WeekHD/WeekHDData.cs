namespace Game.Events;

/// <summary>
/// The player's run of a weekly boss event. Its own entries are the exchange stores. Of these, the bosses, the week stores and
/// the passes one each is current; it changes with the periods of a time window of its own.
/// </summary>
public sealed partial class WeekHDData : SimpleDataRoot<WeekHDStoreConfig, WeekHDStoreData, WeekHDConfig>, IPointKeeper
{
    /// <summary>The name of the pass among the event's tabs.</summary>
    public const string PassModule = "bp";

    /// <summary>The goods in the order in which a store shows them; all others come last.</summary>
    private static readonly (int Type, int? Id)[] GoodsOrder =
    [
        (SimpleRewardType.Chest, 205), (SimpleRewardType.Chest, 305), (SimpleRewardType.Chest, 304),
        (SimpleRewardType.Equipment, 18400), (SimpleRewardType.Equipment, 18300),
    ];

    /// <summary>Raised for a new run, other bosses, other offers, another pass, and other packs.</summary>
    public event Action<WeekHDData>? startAction, startStageAction, startStoreAction, startBPAction, startRewardAction;

    public event Action<IPointEvent>? changeCountAction;

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData => null;

    public WeekHDCycleData cycle { get; private set; } = null!;

    // The current entry of each part; null before the first period.
    public WeekHDStageData? curStageData { get; private set; }

    public WeekHDStoreData? curStoreData { get; private set; }

    public WeekHDStoreData? curWeekStoreData { get; private set; }

    public WeekHDBPData? curBPData { get; private set; }

    public WeekHDRewardData? curRewardData { get; private set; }

    public Dictionary<int, WeekHDStageData> stages { get; private set; } = null!;

    public Dictionary<int, WeekHDStoreData> weekStores { get; private set; } = null!;

    public Dictionary<int, WeekHDBPData> bps { get; private set; } = null!;

    public Dictionary<int, WeekHDRewardData> rewards { get; private set; } = null!;

    /// <summary>The current offers of both stores.</summary>
    public List<WeekHDStoreRewardData> unlockRewardList { get; private set; } = [];

    [Saved("c")] public int hdPoint { get; private set; }

    /// <summary>All points that the player has gained in this run.</summary>
    [Saved("tc")] public int totalHdPoint { get; private set; }

    /// <summary>The period of the run that the player has begun.</summary>
    [Saved("p")] public int period { get; private set; }

    public string module => EduModule.WeekHD;

    public string channel => module + id;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule => config.activeModule;

    public int order => config.order;

    public bool display => config.display;

    public string name => config.name;

    public int configId => config.id;

    public int maxDay => config.maxDay;

    public int resourceType => config.resourceType;

    public bool isOpen => openData is not { isOpen: false };

    public int RunPeriod => period;

    public IEnumerable<IGoal> Goals => [.. curBPData?.AsGoals() ?? [], .. curRewardData?.stageList ?? []];

    public string redPointKey => RedPointKey.WeekHD + id;

    public string redPointStoreTabKey => redPointKey + "StoreTab";

    public string redPointRewardTabKey => redPointKey + "RewardTab";

    public string redPointPassTabKey => redPointKey + "BpTab";

    protected override string key => "store";

    public override void initialize()
    {
        base.initialize();
        (cycle, stages, weekStores, bps, rewards) = (new(), [], [], [], []);
    }

    public void addCount(int cnt) => SetPoints(hdPoint + cnt, totalHdPoint + cnt);

    /// <summary>Takes points. The caller has checked that the player has enough.</summary>
    public void removeCount(int cnt) => SetPoints(hdPoint - cnt, totalHdPoint);

    /// <summary>How much the player has of the resource that the offer costs.</summary>
    public int BalanceFor(WeekHDStoreRewardData offer, EducationData mainData) => offer.ResourceId switch
    {
        Resource.WeekHDPoint => hdPoint,
        Resource.Gem => (int)Math.Min(int.MaxValue, mainData.totalGem),
        _ => 0,
    };

    public bool CanPay(WeekHDStoreRewardData offer, EducationData mainData) => BalanceFor(offer, mainData) >= offer.config.cost;

    /// <returns>Whether the item counts as a pack of this event.</returns>
    public bool buyStoreItem(StoreItemData itemData) => isOpen && curRewardData?.buyStoreItem(itemData) == true;

    public void unlock()
    {
        if (!isOpen)
            return;

        foreach (var pass in bps.Values)
            pass.unlock();
    }

    /// <summary>
    /// Moves on to the server's current periods: begins a new run, and takes the next bosses, offers, pass and packs.
    /// </summary>
    /// <returns>Whether a new run has begun.</returns>
    public bool setNext(EducationData mainData)
    {
        if (!isOpen)
            return false;

        var isNewRun = setNextHD(mainData);
        setNextStage(mainData);
        setNextStore();
        if (cycle.bp.setNext() || isNewRun)
        {
            curBPData = cycle.bp.Pick(bps);
            curBPData?.reset();
            startBPAction?.Invoke(this);
        }

        if (curRewardData?.setNext() == true)
            startRewardAction?.Invoke(this);
        return isNewRun;
    }

    /// <returns>Whether there is something to save.</returns>
    public bool updateByNTPTime(int ntpTime) => isOpen && bps.Values.Count(pass => pass.updateByNtpTime(ntpTime)) > 0;

    public List<TrialData> getTrialList(EducationData mainData) => curStageData?.getTrialList(mainData) ?? [];

    /// <summary>The additional difficulty of a boss for a player who has reached this stage on the main road.</summary>
    /// <param name="chapterId">The boss's level in the trial.</param>
    public ChapterDifficultyConfig? getDifficultyConfig(int maxStage, int chapterId)
    {
        var place = 1 + (curStageData?.config.chapter.IndexOf(chapterId) ?? -1);
        return config.difficulty.TakeWhile(band => band.startWave <= maxStage).LastOrDefault()?.getDifficultyConfig(place);
    }

    public void reloadUnlockRewards() => unlockRewardList =
    [
        .. ((WeekHDStoreData?[])[curStoreData, curWeekStoreData])
            .SelectMany(static store => store?.rewardList ?? [])
            .Where(static reward => reward.status >= WeekHDRewardStatus.Unlock)
            .OrderBy(static reward => getRewardSortingOrder(reward.config.reward[0])),
    ];

    public static int getRewardSortingOrder(SimpleRewardConfig reward)
    {
        var named = Array.IndexOf(GoodsOrder, (reward.rewardType, reward.rewardId));
        return named >= 0 ? named : GoodsOrder.Length + reward.rewardType switch
        {
            SimpleRewardType.Prop or SimpleRewardType.GetProp => 0,
            SimpleRewardType.Resource or SimpleRewardType.GetResource => 1,
            _ => 2,
        };
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["cycle"] = cycle.toCacheData();
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var store in datas.Values.Concat(weekStores.Values))
            store.parent = this;
        foreach (var stage in stages.Values)
            stage.parent = this;
        foreach (var pass in bps.Values)
            pass.parent = this;
        foreach (var reward in rewards.Values)
            reward.parent = this;

        curStoreData = getData(cycle.store.currId);
        curWeekStoreData = weekStores.GetValueOrDefault(cycle.weekStore.currId);
        curStageData = stages.GetValueOrDefault(cycle.stage.currId);
        curBPData = bps.GetValueOrDefault(cycle.bp.currId);
        curRewardData = rewards.GetValueOrDefault(1);
        openData = OpenDataHandler.Find(config.open);
        reloadUnlockRewards();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        cycle.reloadData(saved.dictionaryValue("cycle"), config.cycle);
        loadUserDataByDict(saved, "stage", stages, config.stage);
        loadUserDataByDict(saved, "weekStore", weekStores, config.weekStore);
        loadUserDataByDict(saved, "bp", bps, config.bp);
        loadUserDataByDict(saved, "reward", rewards, config.reward);
    }

    private bool setNextHD(EducationData mainData)
    {
        if (openData?.model is not { Period: var now } || period >= now)
            return false;

        period = now;
        curStageData?.reset(mainData);
        curStoreData?.reset();
        curWeekStoreData?.reset();
        curRewardData?.reset();
        reloadUnlockRewards();
        SetPoints(0, 0);
        startAction?.Invoke(this);
        return true;
    }

    private void setNextStage(EducationData mainData)
    {
        if (cycle.stage.setNext())
            TakeStage(mainData);
    }

    private void TakeStage(EducationData mainData)
    {
        curStageData = cycle.stage.Pick(stages);
        curStageData?.reset(mainData);
        startStageAction?.Invoke(this);
    }

    private void setNextStore()
    {
        var changed = false;
        if (cycle.store.setNext())
        {
            changed = true;
            curStoreData = cycle.store.Pick(datas);
            curStoreData?.reset();
        }

        if (cycle.weekStore.setNext())
        {
            changed = true;
            curWeekStoreData = cycle.weekStore.Pick(weekStores);
            curWeekStoreData?.reset();
        }

        changed |= curStoreData?.setNext() == true;
        changed |= curWeekStoreData?.setNext() == true;
        if (changed)
            TellOffers();
    }

    private void TellOffers()
    {
        reloadUnlockRewards();
        startStoreAction?.Invoke(this);
    }

    private void SetPoints(int spendable, int total)
    {
        (hdPoint, totalHdPoint) = (spendable, total);
        changeCountAction?.Invoke(this);
    }
}
