namespace Game.Core;

partial class LanguageUtils
{
    public static bool IsChineseLanguage() => GetCurrentLanguage() == LanguageZH;

    public static string GetLocalizedFileNameWithXML(string key)
    {
        LogUtils.Log("GetCurrentLanguage " + key);
        return $"LocalizableXML-{key}.xml";
    }

    public static string GetLocalizedFileNameWithXML() => GetLocalizedFileNameWithXML(GetCurrentLanguage());
}
