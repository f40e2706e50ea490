namespace Game.Tests.UI;

/// <summary>Records the notifications that windows post, for as long as the test's program runs.</summary>
internal sealed class WindowNews
{
    private readonly List<string> news = [];

    public WindowNews()
    {
        foreach (var name in (string[])["PopupWindowOnShowNotification", "PopupWindowWillHideNotification", "PopupWindowOnHideNotification",
            "BackHomeGuideCheckNotification"])
            NotificationCenter.Default.Register(name, this, message => news.Add($"{name} {message.UserInfo}".TrimEnd()));
    }

    /// <summary>The notifications since the last call.</summary>
    public string[] Take()
    {
        var posted = news.ToArray();
        news.Clear();
        return posted;
    }

    public void StopListening() => NotificationCenter.Default.RemoveRegister(this);
}
