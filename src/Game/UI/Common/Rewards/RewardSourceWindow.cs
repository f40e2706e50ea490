using CommonUI;

namespace Game.UI;

/// <summary>Lists all sources of a bonus on the rewards.</summary>
public sealed class RewardSourceWindow(List<SimpleRewardSource> sourceList) : BattleWindow<RewardSourceMainNode, RewardSourceNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.list.Fill(sourceList, static (RewardSourceCellNode row, SimpleRewardSource source) => row.reload(source));
        viewNode.Height -= viewNode.list.SpareHeight();
    }
}
