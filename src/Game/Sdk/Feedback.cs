namespace Game.Sdk;

/// <summary>Opens a mail to the makers of the game. If there is no real address, the player can copy the draft.</summary>
public static class Feedback
{
    /// <param name="subject">Null for the usual one.</param>
    public static void MailSupport(string? subject = null) =>
        mailFeedback(CommonConfig.SupportEmail, null, subject, AccountDataHandler.Instance.dataRoot.orderId);

    /// <param name="feedbackString">Null for the version, the machine and the player's number.</param>
    public static void mailFeedback(string toMail, string? feedbackString, string? feedbackTitle, int orderId = 0) => sendFeedback(
        toMail, feedbackTitle ?? LocalizedUtils.Format("{0} feedback", CommonConfig.AppName), "",
        feedbackString ?? LocalizedUtils.Format(
            "version:{0} \ndevice:{1} \nsystem:{2} \nuserid:{3} \n",
            Device.AppVersion, Device.Model, Device.OperatingSystem, orderId));

    public static void sendFeedback(string toMail, string subject, string message, string feedback)
    {
        var body = $"{message}\n{feedback}";
        var isReal = !Pages.IsExample(toMail);
        if (isReal && !Failures.Has("mail"))
        {
            Device.WriteMail(toMail, subject, body);
            return;
        }

        var draft = $"{subject}\n{body.Trim()}";
        var why = LocalizedUtils.StringForKey(isReal ? "邮件程序打不开，可以先复制草稿。" : "本游戏没有客服，这封信不会寄出。");
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("反馈草稿"), $"{why}\n\n{Markup.Escape(draft)}", SimpleAlertWindowType.ConfirmBtn, () => Copy(draft),
            okBtnTitle: LocalizedUtils.StringForKey("复制草稿")));
    }

    private static void Copy(string draft)
    {
        Device.Clipboard = draft;
        Toast.Show("复制成功");
    }
}
