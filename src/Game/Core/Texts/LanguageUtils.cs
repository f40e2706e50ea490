namespace Game.Core;

/// <summary>
/// The player's language. The game is always shown in Traditional Chinese; the player's own choice and the
/// device's language are stored nevertheless.
/// </summary>
public static partial class LanguageUtils
{
    public const string AppLanguage = "AppLanguage";
    public const string SysLanguage = "SysLanguage";

    public const string LanguageZH = "zh_CN";
    public const string LanguageZH_H = "zh_Hant";
    public const string LanguageEN = "en";
    public const string LanguageJP = "jp";
    public const string LanguageKO = "ko";

    public static readonly List<string> LanguageList = [LanguageZH, LanguageEN, LanguageZH_H, LanguageJP, LanguageKO];

    /// <summary>Updates the stored choices: if the device's language has changed, it overrides the player's choice.</summary>
    public static string GetCurrentLanguage()
    {
        var chosen = UserDefaults.StringFromUserDefaults(AppLanguage);
        var device = getCurrentSystemLanguage();
        var lastDevice = UserDefaults.StringFromUserDefaults(SysLanguage);
        if (device != lastDevice)
        {
            SetSystemLanguage(device);
            if (!string.IsNullOrEmpty(lastDevice))
                SetCurrentLanguage(chosen = device);
        }

        if (string.IsNullOrEmpty(chosen))
            SetCurrentLanguage(device);
        else if (!LanguageList.Contains(chosen))
            SetCurrentLanguage(LanguageZH);

        LogUtils.Log("currentLanguage " + LanguageZH_H);
        return LanguageZH_H;
    }

    public static void SetCurrentLanguage(string language) => UserDefaults.SetStringToUserDefaults(language, AppLanguage);

    public static void SetSystemLanguage(string language) => UserDefaults.SetStringToUserDefaults(language, SysLanguage);

    public static string getCurrentSystemLanguage() => CodeFor(DeviceLocale());

    public static string GetLocalizedFileName(string key) => $"Localizable-{key}.json";

    public static string GetCurrentLocalizedFileName() => GetLocalizedFileName(GetCurrentLanguage());

    /// <summary>The game's code for a locale such as "zh_TW.UTF-8" or "ja-JP".</summary>
    internal static string CodeFor(string locale)
    {
        var parts = locale.Split('_', '-', '.', '@');
        return parts[0] switch
        {
            "zh" => parts.Intersect(["Hant", "TW", "HK", "MO"]).Any() ? LanguageZH_H : LanguageZH,
            "ja" => LanguageJP,
            "ko" => LanguageKO,
            _ => LanguageEN,
        };
    }

    // The order in which the system's own programs read these variables.
    private static string DeviceLocale() =>
        new[] { "LC_ALL", "LC_MESSAGES", "LANG" }
            .Select(Environment.GetEnvironmentVariable)
            .FirstOrDefault(locale => !string.IsNullOrEmpty(locale)) ?? "";
}
