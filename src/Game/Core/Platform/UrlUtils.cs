/*
 * Takes the game's addresses from the settings. ServerUrl stays empty until InitServerUrl has
 * copied its setting, while the page addresses are looked up at each reading.
 */
namespace Game.Core;

/// <summary>Addresses that are known before the server answers, and the pages that buttons open.</summary>
public static partial class UrlUtils
{
    public static string ServerUrl { get; set; } = "";
    public static string CdnUrl { get; set; } = "";

    public static string GameAutoSubUrl => Settings.Text("subscriptionTermsUrl");
    public static string GameTermsOfUseUrl => Settings.Text("termsOfUseUrl");
    public static string GamePrivacyPolicyUrl => Settings.Text("privacyPolicyUrl");
    public static string AppUrl => Settings.Text("storePageUrl");

    public static void InitServerUrl() => InitAndroidServerUrl();

    public static void InitAndroidServerUrl() => ServerUrl = Settings.Text("serverUrl");

    /// <summary>
    /// The setting is a format string, in which {0} becomes the package name.
    /// </summary>
    public static string GetAppUrl() => string.Format(AppUrl, CommonConfig.GooglePlayPackageName);
}
