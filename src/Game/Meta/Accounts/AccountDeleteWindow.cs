/*
 * Guards the deletion with a typed word: each edit of the input recomputes the lock, which greys
 * the confirm button, and a click tests the lock again before cleanup runs.
 */
using SettingUI;

namespace Game.Meta;

/// <summary>Deletes the player's saved game and account. He must type a word first, to prevent accidents.</summary>
public sealed class AccountDeleteWindow : BattleWindow<AccountDeleteMainNode, AccountDeleteNode>
{
    public const string DeleteConfirmString = "DELETE";

    /// <summary>
    /// The match is exact, so "delete" or "DELETE " with a space keeps the lock.
    /// </summary>
    public bool locked => viewNode.inputLabel.Text != DeleteConfirmString;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.deleteInfoLabel.Text = LocalizedUtils.Format("输入[color=#ff0000][size=120]{0}[/size][/color]以确认删除数据", DeleteConfirmString);
        viewNode.inputLabel.Changed.Add(onInputLabelChanged);
        viewNode.confirmBtn.Clicked.Add(onClickConfirmBtn);
        viewNode.cancelBtn.Clicked.Add(CloseBtnEvent);
        // No edit has happened yet, so the button gets its first state from this call.
        onInputLabelChanged();
    }

    protected override void OnShown()
    {
        base.OnShown();
        viewNode.inputLabel.Focus();
    }

    private void onInputLabelChanged() => viewNode.confirmBtn.Greyed = locked;

    private void onClickConfirmBtn()
    {
        if (!locked)
        {
            educationData.accountData?.cleanup();
            return;
        }

        Toast.Show("需要在下方输入[color=#ff0000]{0}[/color]才能删除数据", DeleteConfirmString);
        viewNode.inputLabel.Text = "";
        viewNode.inputLabel.Focus();
    }
}
