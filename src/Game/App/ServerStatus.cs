namespace Game.App;

/// <summary>The state of a server notice: none, announced, or in force.</summary>
public enum ServerStatus { None, WillNotice, Notice }

public static class ServerNoticeType
{
    public const string maintain = "maintain";
    public const string notice = "notice";
    public const string available = "available";
}
