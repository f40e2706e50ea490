using Messages;

namespace Game.Social;

public sealed class RankDataRoot : SimpleDataRoot<RankConfig, RankData, RankConfigRoot>
{
    public RankData? OfType(int type) => dataList.Find(board => board.config.type == type);
}

/// <summary>A board: the player's entries in this period and the previous one, and the server's last answers.</summary>
public sealed partial class RankData : UnitSimpleData<RankConfig>
{
    /// <summary>Raised when standings have arrived.</summary>
    public event Action? currNoChangeEvent;

    public RankSelfData curr { get; private set; } = null!;

    public RankSelfData prev { get; private set; } = null!;

    // The three answers are not saved.
    public RankGetModel? getModel { get; private set; }

    public RankGetRewardModel? getRewardModel { get; private set; }

    public RankGetRuleModel? getRuleModel { get; private set; }

    [Saved] public bool isUnlock { get; set; }

    /// <summary>The last period whose reward he has claimed.</summary>
    [Saved("prp")] public int prevRewardPeriod { get; set; }

    /// <summary>The server's rules, or those of the configuration until it has answered.</summary>
    public RankGetRuleModel Rules => getRuleModel ?? config.ToModel();

    public override void initialize()
    {
        base.initialize();
        (curr, prev) = (new RankSelfData(), new RankSelfData());
    }

    /// <param name="callback">Called when a new period has begun, before the score is reset.</param>
    public void reloadByModel(RankGetModel getModel, Action<RankData>? callback)
    {
        if (getModel.Rank is not { Period: >= 1 } own)
            return;

        if (curr.period != RankSelfData.NoPeriod && curr.period != own.Period)
        {
            prev.TakeOver(curr);
            if (prev.period != prevRewardPeriod)
                prev.status = RankSelfDataStatus.NeedGetReward;
            callback?.Invoke(this);
            curr.count = 0;
        }

        (curr.no, curr.deadline, curr.period) = (own.Data?.No ?? 0, own.Deadline, own.Period);
        curr.count = Math.Max(curr.count, own.Data?.Count ?? 0); // the game may have ended before it had saved the score that it sent
        if (own.Ptt is { } theme)
            (curr.pttId, curr.pttPeriod, curr.pttDeadline) = (theme.PttId, theme.Period, theme.Deadline);
        this.getModel = getModel;
        currNoChangeEvent?.Invoke();
    }

    /// <returns>Whether a reward can now be claimed.</returns>
    public bool reloadByGetRewardModel(RankGetRewardModel? getRewardModel)
    {
        if (getRewardModel == null || getRewardModel.Period < prev.period)
            return false;

        // A late answer that arrives after the claim would pay the reward again.
        if (getRewardModel.No >= 1 && getRewardModel.Period == prevRewardPeriod)
            return false;

        this.getRewardModel = getRewardModel;
        (prev.no, prev.count) = (getRewardModel.No, getRewardModel.Count);
        (prev.rewards, prev.rewards1) = (getRewardModel.Rewards.ToRewardList(), getRewardModel.Rewards1.ToRewardList());
        prev.status = prev.no >= 1 ? RankSelfDataStatus.NeedClaimReward : RankSelfDataStatus.None;
        return prev.no >= 1;
    }

    public void clearGetRewardModel()
    {
        // The answer may be late, when the next period is already being settled.
        if (prev.status == RankSelfDataStatus.NeedAckReward)
            (getRewardModel, prev.status) = (null, RankSelfDataStatus.AckComplete);
    }

    public void reloadByGetRuleModel(RankGetRuleModel getRuleModel) => this.getRuleModel = getRuleModel;

    /// <summary>The reward for this place in the running period, in addition to that for the tier.</summary>
    public SimpleRewardListConfig getRewardByNo(int curNo) =>
        Rules.ForPlaces(curr.pttId).FirstOrDefault(rule => curNo >= 1 && rule.HoldsPlace(curNo))?.Rewards.ToRewardList() ?? [];

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["curr"], cacheData["prev"]) = (curr.toCacheData(), prev.toCacheData());
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        curr.reloadData(saved.dictionaryValue("curr"), config);
        prev.reloadData(saved.dictionaryValue("prev"), config);
    }
}
