/*
 * Adds language codes and the names of XML text files to LanguageUtils.
 */
namespace Game.Core;

partial class LanguageUtils
{
    public static bool IsChineseLanguage() => GetCurrentLanguage() == LanguageZH;

    public static string GetLocalizedFileNameWithXML(string key)
    {
        LogUtils.Log("GetCurrentLanguage " + key);
        return $"LocalizableXML-{key}.xml";
    }

    /// <summary>
    /// GetCurrentLanguage returns zh_Hant, which gives LocalizableXML-zh_Hant.xml; the call also
    /// updates the stored language choices.
    /// </summary>
    public static string GetLocalizedFileNameWithXML() => GetLocalizedFileNameWithXML(GetCurrentLanguage());

    public const string LanguageDE = "de";
    public const string LanguageES = "es";
    public const string LanguagePT = "pt";
    public const string LanguageFR = "fr";
}
