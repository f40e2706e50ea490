namespace Game.Events;

/// <summary>
/// The player's run of a tree event. Prizes hang on the tree and are picked one after another, from the lowest branch to the top. A bare
/// tree is filled again.
/// </summary>
public sealed partial class TreeHDData : PointEventData<TreeHDConfig>
{
    [Saved("tt")] private UpdateTimeObject timeObject { get; } = new() { name = nameof(TreeHDData) };

    public TreeHDData() => timeObject.startEvent += startEvent;

    /// <summary>A new day of the run has begun.</summary>
    public event Action? timeResetAction;

    /// <summary>The tree has other prizes; true when the player has paid for them.</summary>
    public event Action<bool>? refreshAction;

    /// <summary>The player has picked the tree bare, and it is full again.</summary>
    public event Action? finishAllRewardAction;

    /// <summary>The number of trees that the player has picked bare.</summary>
    [Saved("fc")] public int finishCount { get; private set; }

    /// <summary>The day of the run on which the timer fired last, from 1.</summary>
    [Saved("trc")] public int timeResetCount { get; private set; }

    public Dictionary<int, TreeHDRewardData> rewards { get; private set; } = null!;

    /// <summary>This and the lists below are ascending by id.</summary>
    public List<TreeHDRewardData> rewardList { get; private set; } = null!;

    public Dictionary<int, TreeHDSlotData> slots { get; private set; } = null!;

    public List<TreeHDSlotData> slotList { get; private set; } = null!;

    public Dictionary<int, TreeHDStageData> stages { get; private set; } = null!;

    public List<TreeHDStageData> stageList { get; private set; } = null!;

    public TreeHDRefreshData refreshData { get; private set; } = null!;

    public Dictionary<int, TreeHDFillData> fill { get; private set; } = null!;

    public override string module => EduModule.TreeHD;

    public override string redPointKey => RedPointKey.TreeHD + id;

    public string redPointChestTabKey => redPointKey + "ChestTab";

    public override IEnumerable<IGoal> Goals => [.. base.Goals, .. stageList];

    /// <summary>Whether daily tasks no longer start over in this run.</summary>
    public bool isTaskOver => config.hdDay < timeResetCount;

    /// <summary>Seconds until daily tasks start over.</summary>
    public int TimeToNextDay => Math.Max(0, timeObject.targetTime - NTPManager.Instance.time);

    public int DayOfRun => openData?.Day ?? 1;

    public bool canClaimReward => slotList.Exists(slot => slot.status == TreeHDSlotDataStatus.Unlock && hdPoint >= slot.config.cost);

    /// <returns>The reward of the place; null unless it can be picked now. The caller takes the points.</returns>
    public SimpleRewardListConfig? claim(EducationData mainData, TreeHDSlotData slot)
    {
        if (!slot.claimSlot())
            return null;

        var picked = slot.finalReward;
        if (slotList.Exists(static one => one.status != TreeHDSlotDataStatus.Claimed))
        {
            unlockFirstReward();
            return picked;
        }

        finishCount++;
        stageList.ForEach(stage => stage.unlock(finishCount));
        refreshReward(mainData);
        finishAllRewardAction?.Invoke();
        return picked;
    }

    public SimpleRewardListConfig? claimStage(TreeHDStageData stage) => stage.claim() ? stage.config.reward : null;

    /// <summary>All prizes of the best pool.</summary>
    public SimpleRewardListConfig getAllBigReward()
    {
        SimpleRewardListConfig all = [];
        foreach (var prize in config.rewardList.Where(static prize => prize.type == TreeHDRewardType.big))
            all.AddList(prize.reward);
        all.merge();
        return all;
    }

    /// <returns>Whether there is something to save.</returns>
    public bool updateByNTPTime(int ntpTime)
    {
        if (openData is { isOpen: false })
            return false;

        var fired = timeObject.updateByNtpTime(ntpTime);
        foreach (var task in taskList)
            fired |= task.updateByNTPTime(ntpTime);
        return fired;
    }

    public override void initialize()
    {
        base.initialize();
        (rewards, slots, stages, fill) = ([], [], [], []);
        refreshData = new TreeHDRefreshData();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["refresh"] = refreshData.toCacheData();
        return base.toCacheData();
    }

    protected override ChainedTask MakeTask() => new TreeHDTaskData();

    protected override void updateValue()
    {
        base.updateValue();
        rewardList = rewards.ById();
        slotList = slots.ById();
        stageList = stages.ById();
        slotList.ForEach(slot => slot.reload(this));
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        refreshData.reloadData(saved.dictionaryValue("refresh"), config.refresh);
        loadUserDataByDict(saved, "reward", rewards, config.rewards);
        loadUserDataByDict(saved, "slot", slots, config.slots);
        loadUserDataByDict(saved, "stage", stages, config.stages);
        loadUserDataByDict(saved, "fill", fill, config.fill);
    }

    private void startEvent()
    {
        timeResetCount = DayOfRun;
        timeResetAction?.Invoke();
    }
}
