using CommonUI;

namespace Game.UI;

/// <summary>After a defeat: the ways to grow stronger, each with a button that takes the player there.</summary>
public sealed class HelpWindow : PopupWindow<HelpMainNode, HelpNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        Lead(viewNode.node1, TaskType.LW);
        Lead(viewNode.node2, TaskType.FB);
        Lead(viewNode.node3, TaskType.CQBX);
        Lead(viewNode.node4, TaskType.GKQHGG);
        viewNode.node4.Visible = educationData.unlockSystemDataRoot.battleAdsUnlockData.isUnlock;
    }

    private void Lead(HelpCellNode cell, int taskType) => cell.btn.Clicked.Add(() => educationNode.doHelpGuideAction(taskType));
}
