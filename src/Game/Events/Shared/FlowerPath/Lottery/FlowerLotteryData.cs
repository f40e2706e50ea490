namespace Game.Events;

/// <summary>
/// The player's progress on the path: his round, the stops taken in the run, and which claims he wants to confirm.
/// </summary>
public abstract class FlowerLotteryData : UnitSimpleData<FlowerLotteryConfig>
{
    /// <summary>Claim mode of the gift where the player stands.</summary>
    public const string SingleExitGiftClaimMode = "singleExitGift";

    /// <summary>Claim mode of a gift further on, together with the stops before it.</summary>
    public const string FarExitGiftClaimMode = "farExitGift";

    /// <summary>Claim mode of a reward for all stops taken. It needs no confirmation, but statistics may count it.</summary>
    public const string MilestoneClaimMode = "completionReward";

    /// <summary>The badge of the path may have changed.</summary>
    public event Action? redPointStatusChangeAction;

    public FlowerTreeData treeData { get; private set; } = null!;

    /// <summary>The rewards for all stops taken in this run.</summary>
    public EndlessMilestones Milestones { get; private set; } = null!;

    /// <summary>The claim modes that need no confirmation.</summary>
    public HashSet<string> hideWindowPreferences { get; private set; } = null!;

    /// <summary>The claim modes for which he has chosen whether they need a confirmation. The others have their default setting.</summary>
    public HashSet<string> autoSelectedHideWindowPreferences { get; private set; } = null!;

    /// <summary>Whether several rounds are played at once, so that the screen should not show each of them.</summary>
    public bool runtimeRepeatClaiming { get; set; }

    public override void initialize()
    {
        base.initialize();
        treeData = MakeTree();
        treeData.updateStatusEvent += CheckBadge;
        treeData.redPointStatusChangeAction += CheckBadge;
        (hideWindowPreferences, autoSelectedHideWindowPreferences) = ([], []);
    }

    /// <summary>Claim mode of the next stop.</summary>
    public abstract string SingleStopClaimMode { get; }

    /// <summary>The key of the milestones in the save.</summary>
    protected abstract string MilestonesKey { get; }

    public string checkClaimMode(FlowerNodeData node) => (node.config.isExitGift, treeData.nodeDistance(node)) switch
    {
        (false, _) => SingleStopClaimMode,
        (_, 0) => SingleExitGiftClaimMode,
        _ => FarExitGiftClaimMode,
    };

    public bool ifPreferHideWindow(string mode) => hideWindowPreferences.Contains(mode);

    /// <summary>Whether the question's box is ticked when it opens.</summary>
    public bool OffersToHideWindow(string mode) => autoSelectedHideWindowPreferences.Contains(mode)
        ? ifPreferHideWindow(mode)
        : config.windowDefaultHidePreferences.GetValueOrDefault(mode);

    public void SetHidesWindow(string mode, bool value)
    {
        autoSelectedHideWindowPreferences.Add(mode);
        if (value)
            hideWindowPreferences.Add(mode);
        else
            hideWindowPreferences.Remove(mode);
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

    protected override void Load(Dictionary<string, object?>? saved)
    {
        treeData.reloadData(saved.dictionaryValue("treeData"), config.treeConfig);
        Milestones = MakeMilestones();
        Milestones.reloadData(saved.dictionaryValue(MilestonesKey), config.completionRewardConfig);
        Milestones.countChangeEvent += CheckBadge;
        Milestones.claimRewardEvent += CheckBadge;
        hideWindowPreferences = [.. saved.stringListValue("hideWindowPreferences")];
        autoSelectedHideWindowPreferences = [.. saved.stringListValue("autoSelectedHideWindowPreferences")];
    }

    private void CheckBadge() => redPointStatusChangeAction?.Invoke();
}
