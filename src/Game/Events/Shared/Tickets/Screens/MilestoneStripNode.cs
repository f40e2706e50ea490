using EducationUI;

namespace TicketUI;

/// <summary>A strip with an event's endless milestones. It opens with the first unclaimed one in the middle.</summary>
public sealed partial class MilestoneStripNode
{
    protected override void OnCreated() => stackRewardList.Scroll!.Scrolled.Add(ShowEnds);

    /// <param name="claim">Claims all milestones that are due.</param>
    public void reload(EducationNode educationNode, EndlessMilestones milestones, Func<SimpleRewardListConfig?> claim)
    {
        Scope.Renew(educationNode);
        Scope.Listen(milestones, it =>
        {
            it.countChangeEvent += Show;
            it.claimRewardEvent += () => GoToNext(animate: true);
        });
        Show();
        GoToNext(animate: false);

        void Show()
        {
            completionCountLabel.Text = LocalizedUtils.Format("{0}次", milestones.totalCount);
            MilestoneNode.Fill(stackRewardList, educationNode, milestones.runtimeCompletionRewards, milestones.totalCount, _ => claim());
            ShowEnds();
        }

        void GoToNext(bool animate)
        {
            stackRewardList.LayoutNow();
            if (stackRewardList.GetItem(Math.Min(milestones.claimedCount, stackRewardList.ItemCount - 1)) is { } next)
                stackRewardList.Scroll!.SetPos(next.X + (next.Width - stackRewardList.Width) / 2, 0, animate);
        }
    }

    /// <summary>
    /// Shows an arrow at each side where milestones are hidden. At the end, the sign for infinity tells that the list will go on.
    /// </summary>
    private void ShowEnds()
    {
        var (at, end) = (stackRewardList.Scroll!.PosX, stackRewardList.Scroll.ContentWidth - stackRewardList.Scroll.ViewWidth);
        leftArrow.Visible = at > 0;
        rightArrow.Visible = at < end - 1; // scrolling may stop just before the end
        infinityIcon.Visible = !rightArrow.Visible;
    }
}

/// <summary>One milestone, with the bar that leads to it from the one before.</summary>
public sealed partial class MilestoneNode
{
    /// <param name="total">The total that the player has reached.</param>
    /// <param name="claim">Claims what is due for the milestone that the player taps.</param>
    public static void Fill<T>(
        UIList list, EducationNode educationNode, IReadOnlyList<T> milestones, int total, Func<T, SimpleRewardListConfig?> claim)
        where T : IMilestone
    {
        list.Fill(milestones, (MilestoneNode cell, T milestone, int place) =>
        {
            cell.way.SelectedPage = list.Layout == ListLayout.Column ? "down" : "right";
            cell.reload(educationNode, milestone, ShareOf(place), () => claim(milestone));
        });

        double ShareOf(int place)
        {
            var from = place == 0 ? 0 : milestones[place - 1].requireCount;
            return milestones[place].requireCount - from is > 0 and var way ? (double)(total - from) / way : 1;
        }
    }

    /// <param name="share">How far the player is from the milestone before to this one, which is at 1.</param>
    private void reload(EducationNode educationNode, IMilestone reward, double share, Func<SimpleRewardListConfig?> claim)
    {
        Scope.Renew(educationNode);
        itemNode.reload(educationNode.mainData.Offered(reward.reward, reward.state == MilestoneState.Claimed));
        countLabel.Text = LocalizedUtils.Format("{0}次", reward.requireCount);
        bar.Value = share;
        Scope.Listen(reward, it => it.stateChangeEvent += ShowState);
        Scope.On(Clicked, () =>
        {
            if (reward.state == MilestoneState.Claimable && claim() is { } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given));
        });
        ShowState();

        void ShowState() => status.SelectedIndex = (int)reward.state;
    }
}
