namespace BCHDUI;

/// <summary>The player's history on the bookkeeper's abacus, and the gift on the desk.</summary>
public sealed partial class BCHDRewardNode : EventPage<HDData>
{
    protected override void Show()
    {
        history.Show(new PlayerHistory(educationData, "#ff7f00"));
        rewardLabel.Text = LocalizedUtils.StringForKey("感谢这里有你同行，奉上奖励。未来还有更多精彩，等你一起见证！");
        Scope.On(confirmBtn.Clicked, onClickAction);
        Scope.On(shareBtn.Clicked, () => PopupManager.Instance.ShowWindow(new BCHDShareWindow()));
        reloadView();
    }

    private void reloadView()
    {
        var content = Event.currData!;
        isClaimed.SelectedIndex = content.isClaimBCHDReward ? 1 : 0;
        list.FillRewards(content.getBCHDReward(), content.isClaimBCHDReward);
    }

    private void onClickAction()
    {
        if (educationData.claimBCHDReward(Event) is not { } given)
            return;

        PopupManager.Instance.ShowWindow(new RewardWindow(given));
        reloadView();
    }
}

/// <summary>The abacus, with a sentence on each rod. It is also the picture that the player can share.</summary>
public sealed partial class BCHDShareObjNode
{
    public void Show(PlayerHistory history)
    {
        (timeLabel.Text, nameLabel.Text, dayLabel.Text) = (history.Joined, history.Name, LocalizedUtils.StringForKey("在过去的日子里，"));
        (levelLabel.Text, pvpLabel.Text, equipLabel.Text) = (history.BestStage, history.Arena, history.Equipment);
    }
}
