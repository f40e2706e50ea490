/*
 * Shows the two saved games and hands the chosen one, together with both, to a window that asks
 * for confirmation. A locked game leads to an alert instead, and this window stays open for
 * another choice.
 */
using AccountSwitchUI;

namespace Game.Meta;

/// <summary>For an account that already has a saved game: the player chooses between that and his present one.</summary>
/// <param name="obj1">The present game.</param>
/// <param name="obj2">The account's game.</param>
public sealed class AccountSwitchWindow(AccountSwitchObject obj1, AccountSwitchObject obj2)
    : BattleWindow<AccountSwitchMainNode, AccountSwitchNode>
{
    public override bool CanAppQuit => false;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.currentNode.reload(obj1);
        viewNode.historyNode.reload(obj2);
        viewNode.currentNode.selectButton.Clicked.Add(() => Choose(obj1));
        viewNode.historyNode.selectButton.Clicked.Add(() => Choose(obj2));
    }

    private void Choose(AccountSwitchObject save)
    {
        // A game built by AccountSwitchObject.Here can't be locked, because its firstQueryTime
        // stays 0. For the other one the week counts from the first query: at 1000, the lock can
        // hold until 605800.
        if (save.IsLocked(NTPManager.Instance.time))
        {
            TellOfLock();
            return;
        }

        PopupManager.Instance.ShowWindow(new AccountSwitchResultWindow(obj1, obj2, save));
        CloseBtnEvent();
    }

    private static void TellOfLock() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("提示"),
        LocalizedUtils.StringForKey(
            "您所选择的存档涉嫌多次绑定行为，目前已被监控锁定，暂时无法读取。请在原设备上再多多游玩，以解除锁定。如果监测到该存档涉及买卖帐号等违规行为，则被锁定时间会加长。如有疑问可联系客服。"),
        SimpleAlertWindowType.ConfirmBtn, static () => Feedback.MailSupport(), null,
        LocalizedUtils.StringForKey("联系客服"), LocalizedUtils.StringForKey("关闭")));
}
