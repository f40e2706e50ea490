namespace Game.Net;

/// <summary>Tells the player that his account is locked. He can write to the support or quit.</summary>
public static class CheatUtils
{
    public static void PopupBlockWindow(string? desc) => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("账号锁定提示"),
        LocalizedUtils.StringForKey("系统检测到账号资源或行为有异常，可能存在违规行为，账号已被锁定。如有疑问请前往申诉"),
        SimpleAlertWindowType.ConfirmBtn, Appeal, Global.Instance.quitApplication,
        LocalizedUtils.StringForKey("前往申诉"), LocalizedUtils.StringForKey("关闭"))
    {
        stayAfterConfirmEvent = true,
    });

    private static void Appeal() => Feedback.MailSupport(LocalizedUtils.Format("{0} 账号申诉", CommonConfig.AppName));
}
