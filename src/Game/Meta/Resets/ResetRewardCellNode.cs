namespace TrainingUI;

/// <summary>A reward of the next reset.</summary>
public partial class ResetRewardCellNode
{
    public void reload(SimpleRewardConfig config) => itemNode.reload(config);
}
