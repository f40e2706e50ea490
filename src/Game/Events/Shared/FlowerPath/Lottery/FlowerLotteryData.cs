namespace Game.Events;

/// <summary>The player on the path: his round, how far he has walked in all, and which claims he wants to be asked about.</summary>
public abstract class FlowerLotteryData : UnitSimpleData<FlowerLotteryConfig>
{
    /// <summary>The gift where the player stands.</summary>
    public const string SingleExitGiftClaimMode = "singleExitGift";

    /// <summary>A gift further on, with the stops before it.</summary>
    public const string FarExitGiftClaimMode = "farExitGift";

    /// <summary>A reward for all that he has walked. Nobody is asked about it, but statistics may count it.</summary>
    public const string MilestoneClaimMode = "completionReward";

    /// <summary>The badge of the path may have changed.</summary>
    public event Action? redPointStatusChangeAction;

    public FlowerTreeData treeData { get; private set; } = null!;

    /// <summary>The rewards for all that he has walked in this run.</summary>
    public EndlessMilestones Milestones { get; private set; } = null!;

    /// <summary>The modes of which the player is not asked before a claim.</summary>
    public HashSet<string> hideWindowPreferences { get; private set; } = null!;

    /// <summary>The modes whose usual setting he has got.</summary>
    public HashSet<string> autoSelectedHideWindowPreferences { get; private set; } = null!;

    /// <summary>Rounds go by faster than the screen should show them.</summary>
    public bool runtimeRepeatClaiming { get; set; }

    public override void initialize()
    {
        base.initialize();
        treeData = MakeTree();
        treeData.updateStatusEvent += CheckBadge;
        treeData.redPointStatusChangeAction += CheckBadge;
        (hideWindowPreferences, autoSelectedHideWindowPreferences) = ([], []);
    }

    /// <summary>The next stop.</summary>
    public abstract string SingleStopClaimMode { get; }

    /// <summary>Where the milestones stand in the save.</summary>
    protected abstract string MilestonesKey { get; }

    public string checkClaimMode(FlowerNodeData node) => (node.config.isExitGift, treeData.nodeDistance(node)) switch
    {
        (false, _) => SingleStopClaimMode,
        (_, 0) => SingleExitGiftClaimMode,
        _ => FarExitGiftClaimMode,
    };

    public bool ifPreferHideWindow(string mode) => hideWindowPreferences.Contains(mode);

    public void SetHidesWindow(string mode, bool value)
    {
        if (value)
            hideWindowPreferences.Add(mode);
        else
            hideWindowPreferences.Remove(mode);
    }

    /// <summary>The first time that he is asked.</summary>
    /// <returns>Whether it was.</returns>
    public bool TakeUsualPreference(string mode)
    {
        if (!autoSelectedHideWindowPreferences.Add(mode))
            return false;

        SetHidesWindow(mode, config.windowDefaultHidePreferences.TryGetValue(mode, out var hides) && hides);
        return true;
    }

    public void reset()
    {
        treeData.reset();
        Milestones.reset();
        hideWindowPreferences.Clear();
        autoSelectedHideWindowPreferences.Clear();
    }

    /// <returns>Whether something must be saved.</returns>
    public bool onOpenGetSucc() => treeData.rewardPools.Values.Count(static pool => pool.onOpenGetSucc()) > 0;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("treeData", treeData.toCacheData());
        cacheData.setDict(MilestonesKey, Milestones.toCacheData());
        cacheData.setList("hideWindowPreferences", hideWindowPreferences.ToList());
        cacheData.setList("autoSelectedHideWindowPreferences", autoSelectedHideWindowPreferences.ToList());
        return base.toCacheData();
    }

    protected abstract FlowerTreeData MakeTree();

    protected abstract EndlessMilestones MakeMilestones();

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        Load(null);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        Load(parameters);
        hideWindowPreferences = [.. parameters.stringListValue("hideWindowPreferences")];
        autoSelectedHideWindowPreferences = [.. parameters.stringListValue("autoSelectedHideWindowPreferences")];
    }

    private void Load(Dictionary<string, object?>? saved)
    {
        treeData.reloadData(saved.dictionaryValue("treeData"), config.treeConfig);
        Milestones = MakeMilestones();
        Milestones.reloadData(saved.dictionaryValue(MilestonesKey), config.completionRewardConfig);
        Milestones.countChangeEvent += CheckBadge;
        Milestones.claimRewardEvent += CheckBadge;
    }

    private void CheckBadge() => redPointStatusChangeAction?.Invoke();
}
