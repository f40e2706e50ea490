/*
 * Lists the milestone rewards below the path and lets the player take those he has reached. The
 * foot node refills the whole list whenever the count changes, which also brings the bars up to
 * date, while each cell follows the state of its own reward.
 */
using CommonUI;
using EducationUI;

namespace FlowerPathUI;

/// <summary>Under the path: the rewards for all that he has walked in this run.</summary>
public sealed partial class FlowerFootNode
{
    public void reload(EducationNode educationNode, FlowerPathData data)
    {
        Scope.Renew(educationNode);
        var milestones = data.lotteryData.Milestones;
        Scope.Listen(milestones, it => it.countChangeEvent += Show);
        Show();
        // Brings the last claimed reward to the start: with 3 claimed, index 2; with none, -1 is
        // raised to 0. The list must not be empty, as Math.Clamp throws when its upper bound is
        // below the lower.
        stackRewardList.ScrollToItem(Math.Clamp(milestones.claimedCount - 1, 0, milestones.rewards.Count - 1), atStart: true);

        void Show()
        {
            completionCountLabel.Text = LocalizedUtils.Format("{0}次", milestones.totalCount);
            stackRewardList.Fill(milestones.rewards, (FlowerMilestoneNode cell, RuntimeCompletionReward reward, int place) =>
                cell.reload(educationNode, data, reward, place == 0 ? 0 : milestones.rewards[place - 1].requireCount));
        }
    }
}

/// <summary>One of these rewards, with the way to it from the one before.</summary>
public sealed partial class FlowerMilestoneNode
{
    public void reload(EducationNode educationNode, FlowerPathData data, RuntimeCompletionReward reward, int countBefore)
    {
        Scope.Renew(educationNode);
        itemNode.reload(reward.reward);
        countLabel.Text = LocalizedUtils.Format("{0}次", reward.requireCount);
        // Measures only the way from the reward before: between 10 and 20, a total of 14 gives
        // 0.4. The value is not limited here, so 4 gives -0.6 and 25 gives 1.5.
        bar.Value = (double)(data.lotteryData.Milestones.totalCount - countBefore) / (reward.requireCount - countBefore);
        Scope.Listen(reward, it => it.stateChangeEvent += ShowState);
        Scope.On(Clicked, () =>
        {
            // The state is read at the tap, not when the cell was filled, because it may have
            // changed since.
            if (reward.state == RuntimeCompletionReward.Claimable && educationNode.mainData.ClaimFlowerMilestones(data) is { } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given, null));
        });
        ShowState();

        void ShowState() => status.SelectedIndex = reward.state;
    }
}
