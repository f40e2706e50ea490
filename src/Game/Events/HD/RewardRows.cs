using CommonUI;

namespace Game.Events;

/// <summary>The row of reward cells on an event's page.</summary>
public static class RewardRows
{
    /// <param name="list">A list of <see cref="ItemNode1"/>.</param>
    public static void FillRewards(this UIList list, SimpleRewardListConfig rewards, bool isClaimed) =>
        list.Fill(rewards, (ItemNode1 cell, SimpleRewardConfig reward) =>
        {
            cell.reload(reward);
            cell.isClaimed.SelectedIndex = isClaimed ? 1 : 0;
        });
}
