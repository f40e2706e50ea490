namespace TrialUI;

/// <summary>A tier of the arena with its rewards. The window sets name, score and icon.</summary>
public partial class PvpTrialRewardInfoCellNode
{
    public void reload(SimpleRewardListConfig rewards) =>
        rewardList.FillRewards(rewards);
}
