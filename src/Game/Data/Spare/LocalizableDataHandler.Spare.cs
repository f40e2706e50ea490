/*
 * Compares a language with the current one, exactly and with regard to case.
 */
namespace Game.Data;

partial class LocalizableDataHandler
{
    public bool IsSelectLanguageStatus(string language) => language == LanguageUtils.GetCurrentLanguage();
}
