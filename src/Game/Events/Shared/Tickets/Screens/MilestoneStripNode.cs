using CommonUI;
using EducationUI;

namespace TicketUI;

/// <summary>A strip with an event's endless milestones. It stands on the next one that can be claimed.</summary>
public sealed partial class MilestoneStripNode
{
    /// <param name="claim">Gives all that are due.</param>
    public void reload(EducationNode educationNode, EndlessMilestones milestones, Func<SimpleRewardListConfig?> claim)
    {
        Scope.Renew(educationNode);
        Scope.Listen(milestones, it => it.countChangeEvent += Show);
        Show();
        stackRewardList.ScrollToItem(Math.Clamp(milestones.claimedCount - 1, 0, milestones.runtimeCompletionRewards.Count - 1), atStart: true);

        void Show()
        {
            completionCountLabel.Text = LocalizedUtils.Format("{0}次", milestones.totalCount);
            stackRewardList.Fill(milestones.runtimeCompletionRewards, (MilestoneNode cell, RuntimeCompletionReward reward, int place) =>
                cell.reload(educationNode, reward, ShareOf(place), claim));
        }

        double ShareOf(int place)
        {
            var from = place == 0 ? 0 : milestones.runtimeCompletionRewards[place - 1].requireCount;
            return milestones.runtimeCompletionRewards[place].requireCount - from is > 0 and var way ? (double)(milestones.totalCount - from) / way : 1;
        }
    }
}

/// <summary>One milestone, with the way to it from the one before.</summary>
public sealed partial class MilestoneNode
{
    /// <param name="share">Of this way.</param>
    public void reload(EducationNode educationNode, RuntimeCompletionReward reward, double share, Func<SimpleRewardListConfig?> claim)
    {
        Scope.Renew(educationNode);
        itemNode.reload(reward.reward);
        countLabel.Text = LocalizedUtils.Format("{0}次", reward.requireCount);
        bar.Value = share;
        Scope.Listen(reward, it => it.stateChangeEvent += ShowState);
        Scope.On(Clicked, () =>
        {
            if (reward.state == RuntimeCompletionReward.Claimable && claim() is { } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given, null));
        });
        ShowState();

        void ShowState() => status.SelectedIndex = reward.state;
    }
}
