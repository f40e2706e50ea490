namespace Game.Data;

/// <summary>Sentences that several features share.</summary>
public static partial class LocalizableDefineKey
{
    /// <summary>The text for an error code of the server.</summary>
    public const string ServerErrorKey = "ServerErrorKey{0}";

    // Texts of notifications while the game is closed.
    public const string LocalNotificationContentTrial5 = "剑之试炼已经开放，不来看一看吗？";
    public const string LocalNotificationContentTrial6 = "刀之试炼已经开放，不来看一看吗？";
    public const string LocalNotificationContentTrial7 = "棍之试炼已经开放，不来看一看吗？";
    public const string LocalNotificationContentTrial8 = "拳之试炼已经开放，不来看一看吗？";
    public const string LocalNotificationContentTrial9 = "玄铁试炼已经开放，不来看一看吗？";
    public const string LocalNotificationContentAllTrial = "刀剑棍拳以及玄铁试炼一起开放了，快来大展身手吧！";
}
