using CommonUI;

namespace Game.UI;

/// <summary>Fills lists with the cells of a reward.</summary>
public static class RewardRows
{
    /// <param name="list">A list of <see cref="ItemNode"/>.</param>
    public static void FillRewards(this UIList list, IEnumerable<SimpleRewardConfig> rewards) =>
        list.Fill(rewards, static (ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));

    /// <param name="list">A list of <see cref="ItemNode1"/>.</param>
    public static void FillRewards(this UIList list, SimpleRewardListConfig rewards, bool isClaimed) =>
        list.Fill(rewards, (ItemNode1 cell, SimpleRewardConfig reward) =>
        {
            cell.reload(reward);
            cell.isClaimed.SelectedIndex = isClaimed ? 1 : 0;
        });

    /// <summary>Shows what the player has won. Only a single reward has its name below it.</summary>
    /// <param name="list">A list of <see cref="ItemNode"/>.</param>
    public static void FillWinnings(this UIList list, SimpleRewardListConfig rewards) =>
        list.Fill(rewards, (ItemNode cell, SimpleRewardConfig reward) =>
        {
            cell.reload(reward);
            cell.hideName.SelectedIndex = rewards.count > 1 ? 1 : 0;
        });
}
