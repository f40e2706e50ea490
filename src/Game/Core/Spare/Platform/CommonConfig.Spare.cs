namespace Game.Core;

partial class CommonConfig
{
    public static string AppleId => Settings.Text("appleId");

    public static string BuglyAppIDForiOS => Settings.Text("crashReportIdIos");

    public static string BuglyAppIDForAndroid => Settings.Text("crashReportIdAndroid");

    public static string BuglyAppKeyForiOS => Settings.Text("crashReportKeyIos");

    public static string BuglyAppKeyForAndroid => Settings.Text("crashReportKeyAndroid");

    public static string AdIronsourceIdByiOS => Settings.Text("advertisementIdIos");

    public static string AdIronsourceIdByAndroid => Settings.Text("advertisementIdAndroid");

    public static string XXTEAWebKey => Settings.Text("webDataKey");

    public static string GetChannel() => $"GooglePlay-{EnvUtils.env}";

    public const string IOSBundleId = "com.morvu.tallowmere";
    public const string AppCompanyName = "Morvu Games";
    public const int TargetFrameRate = 60;
    public const string DeviceANDROID = "ANDROID";
    public const string DeviceIOS = "IOS";
    public const StatisticalPlatformType statType = StatisticalPlatformType.Appsflyer;
}
