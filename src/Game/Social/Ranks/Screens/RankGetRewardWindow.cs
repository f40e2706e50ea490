using CommonUI;
using RankUI;

namespace Game.Social;

/// <summary>Place, tier and reward of the ended period. The player gets the reward however the window is closed.</summary>
public sealed class RankGetRewardWindow(RankData rankData) : PopupWindow<RankGetRewardMainNode, RankGetRewardNode>
{
    private SimpleRewardListConfig _rewards = [];

    public bool IsTaken { get; private set; }

    public override void CloseWindowDoEvent(Action action)
    {
        addRemovedFromStageEvent(action);
        getRewardEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = "Reward";
        var ended = rankData.prev;
        var tier = ArenaOf(ended.pttId)?.getPvpTierConByScore(ended.count);
        viewNode.rankLabel.Text = LocalizedUtils.Format("第{0}名", ended.no);
        viewNode.scoreLabel.Text = LocalizedUtils.Format("{0:0}分", ended.count);
        viewNode.tierLabel.Text = LocalizedUtils.StringForKey(tier?.name);
        viewNode.tierIconLoader.Url = tier?.iconUrl ?? "";
        viewNode.btn.Text = LocalizedUtils.StringForKey("收下奖励");
        viewNode.btn.Clicked.Add(getRewardEvent);

        SimpleRewardListConfig both = [.. ended.rewards.deepCopy(), .. ended.rewards1.deepCopy()];
        both.merge();
        _rewards = [.. educationData.instantiateReward(both).OrderBy(getRewardIndex)];
        viewNode.list.FillWinnings(_rewards);
    }

    internal static int getRewardIndex(SimpleRewardConfig cfg) => cfg.rewardType * 10_000 + 1000 * cfg.rewardType switch
    {
        SimpleRewardType.Resource => cfg.rewardId,
        SimpleRewardType.Equipment when cfg.equipmentData?.config is { } piece => piece.quality.id + piece.type,
        _ => 0,
    };

    private TrialDataRoot? ArenaOf(int pttId)
    {
        if (educationData.pttDataRoot.getData(pttId)?.trialObj?.dataRoot is TrialDataRoot arena)
            return arena;

        Log.Error($"错误的pttId:{pttId}");
        return educationData.pvpTrialDataRoot;
    }

    private void getRewardEvent()
    {
        // At a second tap, while the window closes, the next reward may already wait.
        if (!IsTaken && rankData.prev.status == RankSelfDataStatus.NeedClaimReward)
        {
            educationData.claimReward(_rewards, RewardChannel.Rank);
            educationData.Redeem(_rewards);
            educationData.rankGetRewardAck(rankData);
            foreach (var cell in viewNode.list.Children.OfType<ItemNode>())
                educationNode.runResourceCollectAnimation(cell);
        }

        IsTaken = true;
        CloseBtnEvent();
    }
}
