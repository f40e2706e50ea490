/*
 * Second step of the choice between two saved games: confirming starts a forced bind or a login,
 * and going back reopens the choice with the same two objects.
 */
using AccountSwitchUI;

namespace Game.Meta;

/// <summary>Asks to confirm the chosen game, and says what happens to the other one.</summary>
public sealed class AccountSwitchResultWindow(AccountSwitchObject obj1, AccountSwitchObject obj2, AccountSwitchObject selectObj)
    : BattleWindow<AccountSwitchResultMainNode, AccountSwitchResultNode>
{
    /// <summary>
    /// Closing this way counts as going back, and the action is left to run on removal from the
    /// stage.
    /// </summary>
    public override void CloseWindowDoEvent(Action action)
    {
        addRemovedFromStageEvent(action);
        Back();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.type.SelectedPage = selectObj.self ? "current" : "history";
        viewNode.node.reload(selectObj);
        viewNode.okBtn.Clicked.Add(Confirm);
        viewNode.backBtn.Clicked.Add(Back);
    }

    private void Confirm()
    {
        // Keeping the present game binds it by force and passes the user ID of the account's other
        // game.
        if (selectObj.self)
            educationData?.accountData?.bindStartByOpenId(force: true, obj2.userId);
        else
            educationData?.accountData?.loginStartByOpenId();
        CloseBtnEvent();
    }

    private void Back()
    {
        PopupManager.Instance.ShowWindow(new AccountSwitchWindow(obj1, obj2));
        CloseBtnEvent();
    }
}
