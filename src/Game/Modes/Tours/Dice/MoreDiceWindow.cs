using TourUI;

namespace Game.Modes;

/// <summary>Lists the sources of dice in the game, when the player has none left.</summary>
public sealed class MoreDiceWindow : BattleWindow<MoreDiceMainNode, MoreDiceNode>
{
    /// <summary>The shelf with the weekly packs.</summary>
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
