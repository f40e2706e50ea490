namespace Game.Core;

partial class UrlUtils
{
    public static string GameFacebookWebUrl => Settings.Text("facebookUrl");

    public static string GameInstagramWebUrl => Settings.Text("instagramUrl");

    public static string GetIPInfoURL => Settings.Text("ipInfoUrl");

    public static string ReviewUrl => Settings.Text("reviewPageUrl");

    public static void InitIOSServerUrl() => InitAndroidServerUrl();

    public static string GetReviewUrl() => string.Format(ReviewUrl, CommonConfig.GooglePlayPackageName);
}
