namespace Game.Core;

/// <summary>The program's names in the stores, its keys, and values that hold for the whole run.</summary>
public static partial class CommonConfig
{
    public const string GooglePlayPackageName = "com.morvu.tallowmere";
    public const string AppVersionKey = "AppVersion";

    public static string AppName => Settings.Text("appName");

    /// <summary>The key for those of the player's tables that are not encrypted with his account's key.</summary>
    public static string XXTEAGameKey => Settings.Text("playerDataKey");

    public static string Channel { get; set; } = ChannelDefine.ChannelTypeGooglePlay;

    /// <summary>Whether timed data is refreshed automatically.</summary>
    public static bool DataHandlerCanUseTimer { get; set; } = true;

    public static bool canShowFPS { get; set; }
    public static bool TapticEngine { get; set; } = true;
    public static string SupportEmail { get; set; } = Settings.Text("supportEmail");

    /// <summary>Difference between the device's time zone and universal time, in whole hours.</summary>
    public static int TimeZone { get; set; }

    public static string MobileRegionJson { get; set; } = """["Chinese","China"]""";
    public static string StatTestUsedTimeKey { get; set; } = "testUsedTime001";
}
