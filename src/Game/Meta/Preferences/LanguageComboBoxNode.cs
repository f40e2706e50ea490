/*
 * Offers the languages by translated title, with their file names as values, and switches the
 * whole game when the choice changes.
 */
namespace SettingUI;

/// <summary>The choice of language. A new language rebuilds all screens.</summary>
public partial class LanguageComboBoxNode
{
    public void Offer(List<LocalizableConfig> languages)
    {
        Items = [.. languages.Select(static language => LocalizedUtils.StringForKey(language.Title))];
        Values = [.. languages.Select(static language => language.FileName)];
        // A current language that is not on offer gives -1, which becomes the first entry.
        SelectedIndex = Math.Max(0, Array.LastIndexOf(Values, LanguageUtils.GetCurrentLanguage()));
    }

    protected override void OnCreated() => Changed.Add(() => changeLanguage(Value!));

    protected override void OnListFilled()
    {
        base.OnListFilled();
        List?.GetChild<Button>(LanguageUtils.GetCurrentLanguage())?.Selected = true;
    }

    /// <summary>
    /// The order matters: windows, guide layer and common package go first, then the language and
    /// its texts change, and only then are package, guide layer and scene built again, so that they
    /// pick up the new texts.
    /// </summary>
    private static void changeLanguage(string language)
    {
        PopupManager.Instance.HideAllWindow();
        Global.Instance.RemoveGuideLayerNode();
        SettingManager.Instance.RemoveCommonPackage();
        LanguageUtils.SetCurrentLanguage(language);
        LocalizableDataHandler.Instance.ReloadCurrentLocalizable();
        LocalizableDataHandler.Instance.ReloadFairyLocalizable();
        CacheManager.Instance.CleanLanguageCaches();
        ModuleManager.Instance.ChangeLanguage();
        SettingManager.Instance.SetDefaultFont(language);
        SettingManager.Instance.AddCommonPackage();
        Global.Instance.CreateGuideLayerNode();
        PopupManager.Instance.ReloadEducationScene("main");
    }
}
