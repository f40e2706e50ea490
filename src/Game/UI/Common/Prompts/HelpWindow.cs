using CommonUI;

namespace Game.UI;

/// <summary>Lists the ways to grow stronger after a defeat, each with a button that leads there.</summary>
public sealed class HelpWindow : PopupWindow<HelpMainNode, HelpNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        Lead(viewNode.node1, TaskType.LW);
        Lead(viewNode.node2, TaskType.FB);
        Lead(viewNode.node3, TaskType.CQBX);
        Lead(viewNode.node4, TaskType.GKQHGG);
        var unlocks = educationData.unlockSystemDataRoot;
        viewNode.node3.Visible = unlocks.storeUnlockData.isUnlock;
        viewNode.node4.Visible = unlocks.battleAdsUnlockData.isUnlock;
    }

    private void Lead(HelpCellNode cell, int taskType) => cell.btn.Clicked.Add(() => educationNode.doHelpGuideAction(taskType));
}
