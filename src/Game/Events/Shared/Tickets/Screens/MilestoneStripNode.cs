using CommonUI;
using EducationUI;

namespace TicketUI;

/// <summary>A strip with an event's endless milestones. It stands on the next one that can be claimed.</summary>
public sealed partial class MilestoneStripNode
{
    protected override void OnCreated() => stackRewardList.Scroll!.Scrolled.Add(ShowEnds);

    /// <param name="claim">Gives all that are due.</param>
    public void reload(EducationNode educationNode, EndlessMilestones milestones, Func<SimpleRewardListConfig?> claim)
    {
        Scope.Renew(educationNode);
        Scope.Listen(milestones, it =>
        {
            it.countChangeEvent += Show;
            it.claimRewardEvent += GoToNext;
        });
        Show();
        GoToNext();

        void Show()
        {
            completionCountLabel.Text = LocalizedUtils.Format("{0}次", milestones.totalCount);
            MilestoneNode.Fill(stackRewardList, educationNode, milestones.runtimeCompletionRewards, milestones.totalCount, _ => claim());
            ShowEnds();
        }

        void GoToNext() => stackRewardList.ScrollToItem(
            Math.Clamp(milestones.claimedCount - 1, 0, milestones.runtimeCompletionRewards.Count - 1), atStart: true);
    }

    /// <summary>Arrows to what is hidden on either side. Behind the last one the row goes on as the player does.</summary>
    private void ShowEnds()
    {
        var (at, end) = (stackRewardList.Scroll!.PosX, stackRewardList.Scroll.ContentWidth - stackRewardList.Scroll.ViewWidth);
        leftArrow.Visible = at > 0;
        rightArrow.Visible = at < end - 1; // a flick may come to rest a hair before it
        infinityIcon.Visible = !rightArrow.Visible;
    }
}

/// <summary>One milestone, with the way to it from the one before.</summary>
public sealed partial class MilestoneNode
{
    /// <param name="total">How far the player has come.</param>
    /// <param name="claim">Gives what is due for the one that he taps.</param>
    public static void Fill<T>(
        UIList list, EducationNode educationNode, IReadOnlyList<T> milestones, int total, Func<T, SimpleRewardListConfig?> claim)
        where T : IMilestone
    {
        list.Fill(milestones, (MilestoneNode cell, T milestone, int place) =>
            cell.reload(educationNode, milestone, ShareOf(place), () => claim(milestone)));

        double ShareOf(int place)
        {
            var from = place == 0 ? 0 : milestones[place - 1].requireCount;
            return milestones[place].requireCount - from is > 0 and var way ? (double)(total - from) / way : 1;
        }
    }

    /// <param name="share">Of this way.</param>
    private void reload(EducationNode educationNode, IMilestone reward, double share, Func<SimpleRewardListConfig?> claim)
    {
        Scope.Renew(educationNode);
        itemNode.reload(reward.reward);
        countLabel.Text = LocalizedUtils.Format("{0}次", reward.requireCount);
        bar.Value = share;
        Scope.Listen(reward, it => it.stateChangeEvent += ShowState);
        Scope.On(Clicked, () =>
        {
            if (reward.state == MilestoneState.Claimable && claim() is { } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given, null));
        });
        ShowState();

        void ShowState() => status.SelectedIndex = reward.state;
    }
}
