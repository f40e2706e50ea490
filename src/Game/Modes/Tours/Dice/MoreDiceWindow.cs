using TourUI;

namespace Game.Modes;

/// <summary>The dice have run out: where else in the game they are to be had.</summary>
public sealed class MoreDiceWindow : BattleWindow<MoreDiceMainNode, MoreDiceNode>
{
    /// <summary>The packs of the week.</summary>
    private const int DiceShelf = 1;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.signInNode.Visible = educationData.unlockSystemDataRoot.signInData.isUnlock;
        Lead(viewNode.taskNode, EduTab.None, static () => new TaskWindow());
        Lead(viewNode.battlePassNode, EduTab.None, static () => new BPWindow());
        Lead(viewNode.storeNode, EduTab.Store);
        viewNode.storeNode.okBtn.Clicked.Add(() => educationNode.GoToStore(StoreUI.StoreMainNode.PackPageIndex, DiceShelf));
        Lead(viewNode.signInNode, EduTab.Store, static () => new SignInWindow());
    }

    private void Lead(MoreDiceCellNode route, EduTab tab, Func<Window>? window = null) => route.okBtn.Clicked.Add(() =>
    {
        educationNode.uiNode.eduTab = tab;
        if (window != null)
            PopupManager.Instance.ShowWindow(window());
        CloseBtnEvent();
    });
}
