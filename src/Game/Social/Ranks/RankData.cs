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

    /// <summary>The ended period whose reward is being paid: the oldest with an unpaid one.</summary>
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

    /// <param name="callback">Called when a new period has begun, while <see cref="curr"/> is still the ended one.</param>
    public void reloadByModel(RankGetModel getModel, Action<RankData>? callback)
    {
        if (getModel.Rank is not { Period: >= 1 } own)
            return;

        // Another server may have another number and theme for the same fortnight.
        var later = own.Deadline - curr.deadline;
        var isSameFortnight = own.Deadline > 0 && Math.Abs(later) < IC.OneDay;
        if (curr.period != RankSelfData.NoPeriod && curr.period != own.Period && !isSameFortnight)
        {
            if (prev.status is not (RankSelfDataStatus.NeedClaimReward or RankSelfDataStatus.NeedAckReward)) // else this one comes after it
            {
                prev.TakeOver(curr);
                if (prev.period != prevRewardPeriod)
                    prev.status = RankSelfDataStatus.NeedGetReward;
            }

            callback?.Invoke(this);
            curr.count = 0;
        }

        if (isSameFortnight && own.Ptt is { } other && other.PttId != curr.pttId)
            curr.count = 0;
        if (own.Period < curr.period && later > -IC.OneDay)
            prevRewardPeriod = 0; // he has yet to play the periods of this server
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
        // A late answer that arrives after the claim would pay the reward again.
        if (getRewardModel == null || prev.status != RankSelfDataStatus.PrepareClaimReward)
            return false;

        this.getRewardModel = getRewardModel;
        (prev.no, prev.count, prev.period) = (getRewardModel.No, getRewardModel.Count, getRewardModel.Period);
        (prev.rewards, prev.rewards1) = (getRewardModel.Rewards.ToRewardList(), getRewardModel.Rewards1.ToRewardList());
        prev.pttId = getRewardModel.Ptt?.PttId ?? prev.pttId;
        prev.status = prev.no < 1 ? RankSelfDataStatus.None
            : prev.period == prevRewardPeriod ? RankSelfDataStatus.NeedAckReward // taken, but the server never heard of it
            : RankSelfDataStatus.NeedClaimReward;
        return prev.status == RankSelfDataStatus.NeedClaimReward;
    }

    /// <summary>The server knows that the reward is paid. If another period has ended since, its reward is next.</summary>
    public void clearGetRewardModel()
    {
        // The answer may be late, when the next period is already being settled.
        if (prev.status == RankSelfDataStatus.NeedAckReward)
        {
            (getRewardModel, prev.status) =
                (null, prev.period < curr.period - 1 ? RankSelfDataStatus.NeedGetReward : RankSelfDataStatus.AckComplete);
        }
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
