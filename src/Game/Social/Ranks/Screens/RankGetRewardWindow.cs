using RankUI;

namespace Game.Social;

/// <summary>Place, tier and reward of the ended period in the arena.</summary>
public sealed class RankGetRewardWindow(RankData rankData)
    : PeriodRewardWindow<RankGetRewardMainNode, RankGetRewardNode>(RewardChannel.Rank)
{
    protected override bool IsWaiting => rankData.prev.status == RankSelfDataStatus.NeedClaimReward;

    protected override void OnInit()
    {
        base.OnInit();
        var ended = rankData.prev;
        var tier = ArenaOf(ended.pttId)?.getPvpTierConByScore(ended.count);
        viewNode.rankLabel.Text = LocalizedUtils.Format("第{0}名", ended.no);
        viewNode.scoreLabel.Text = LocalizedUtils.Format("{0:0}分", ended.count);
        viewNode.tierLabel.Text = LocalizedUtils.StringForKey(tier?.name);
        viewNode.tierIconLoader.Url = tier?.iconUrl ?? "";
        viewNode.btn.Text = LocalizedUtils.StringForKey("收下奖励");
        Offer([.. ended.rewards.deepCopy(), .. ended.rewards1.deepCopy()], viewNode.list, viewNode.btn);
    }

    protected override void Acknowledge() => educationData.rankGetRewardAck(rankData);

    private TrialDataRoot? ArenaOf(int pttId)
    {
        if (educationData.pttDataRoot.getData(pttId)?.trialObj?.dataRoot is TrialDataRoot arena)
            return arena;

        Log.Error($"错误的pttId:{pttId}");
        return educationData.pvpTrialDataRoot;
    }
}
