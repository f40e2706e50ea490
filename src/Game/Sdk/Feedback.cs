namespace Game.Sdk;

/// <summary>Begins a mail to the makers of the game, with what they need to find the player.</summary>
public static class Feedback
{
    /// <param name="subject">None for the usual one.</param>
    public static void MailSupport(string? subject = null) =>
        mailFeedback(Settings.Text("supportEmail"), null, subject, AccountDataHandler.Instance.dataRoot.orderId);

    /// <param name="feedbackString">None for the version, the machine and the player's number.</param>
    public static void mailFeedback(string toMail, string? feedbackString, string? feedbackTitle, int orderId = 0) => Device.WriteMail(
        toMail,
        feedbackTitle ?? LocalizedUtils.Format("{0} feedback", CommonConfig.AppName),
        feedbackString ?? $"version:{Device.AppVersion} \ndevice:{Device.Model} \nsystem:{Device.OperatingSystem} \nuserid:{orderId} \n");
}
