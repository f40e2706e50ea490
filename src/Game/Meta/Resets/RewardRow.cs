namespace Game.Meta;

/// <summary>The row of expected rewards in the windows for a reset and a breakthrough.</summary>
public static class RewardRow
{
    /// <summary>Shows all rewards in one row. The cells get smaller if there are many.</summary>
    public static void ShowInRow(this SimpleRewardListConfig rewards, UIList list)
    {
        list.FillRewards(rewards.rewardList);
        list.Scale = new Vector2(rewards.count > 3 ? 4f / rewards.count : 1.2f);
    }
}
