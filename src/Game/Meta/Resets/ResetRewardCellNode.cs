namespace TrainingUI;

/// <summary>One entry of what the next reset brings.</summary>
public partial class ResetRewardCellNode
{
    public void reload(SimpleRewardConfig config) => itemNode.reload(config);
}
