/*
 * Finds the shown text for a source sentence and keeps the list of languages to choose from.
 * Loading "localizable.bytes" fills only that list and clears _lazyInit. The first request for a
 * text or currency symbol then goes through LazyInit to ReloadCurrentLocalizable, which reads the
 * current language's table and the currency symbols. Units of time and names of days are copies of
 * texts, so they keep their language until ReloadFairyLocalizable looks them up again.
 */
namespace Game.Data;

/// <summary>
/// The translated texts by their source sentence, and the list of languages. The tables are read when the
/// first text is needed.
/// </summary>
public sealed partial class LocalizableDataHandler : ConfigHandler<LocalizableDataHandler>
{
    public const string LocalizableKeyEnglish = "English";

    private readonly List<LocalizableConfig> _list = [];
    private LocalizableConfigRoot _localizableConfigRoot = new();
    private Dictionary<string, object?>? _currencySymbolData = [];
    private bool _lazyInit;

    public Dictionary<DayOfWeek, string> weekDayStrDict { get; private set; } = new()
    {
        [DayOfWeek.Sunday] = "周日",
        [DayOfWeek.Monday] = "周一",
        [DayOfWeek.Tuesday] = "周二",
        [DayOfWeek.Wednesday] = "周三",
        [DayOfWeek.Thursday] = "周四",
        [DayOfWeek.Friday] = "周五",
        [DayOfWeek.Saturday] = "周六",
    };

    // Short forms of the units; a language may also have plural forms.
    public string TimeUnitWeek { get; internal set; } = "周";
    public string TimeUnitWeeks { get; internal set; } = "周";
    public string TimeUnitDay { get; internal set; } = "天";
    public string TimeUnitDays { get; internal set; } = "天";
    public string TimeUnitW { get; internal set; } = "周";
    public string TimeUnitD { get; internal set; } = "天";
    public string TimeUnitH { get; internal set; } = "小时";
    public string TimeUnitM { get; internal set; } = "分钟";
    public string TimeUnitS { get; internal set; } = "秒";

    internal Dictionary<string, object?>? _localizableData
    {
        get;
        set
        {
            field = value;
            // Set for null too, so a missing file is tried once and not at every text. A table
            // assigned from elsewhere also keeps LazyInit from reading the file.
            _lazyInit = true;
        }
    }

    public string LocalizedStringForKey(string? key, bool toUpper = true)
    {
        LazyInit();
        // The key is its own default: without a translation, "周" shows as "周".
        return string.IsNullOrEmpty(key) ? "" : _localizableData.stringValue(key, key);
    }

    /// <summary>For example "NT$" for "TWD".</summary>
    public string? GetCurrencySymbol(string code)
    {
        LazyInit();
        return _currencySymbolData.stringValue(code, null);
    }

    /// <summary>
    /// Searches all configured languages, including those that GetLanguageList leaves out because
    /// ShowView is false.
    /// </summary>
    public string GetLanguageTitle(string language) =>
        _localizableConfigRoot.Config.FirstOrDefault(each => each.FileName == language)?.Title ?? LocalizableKeyEnglish;

    /// <summary>The languages that the player can choose, in their order.</summary>
    public List<LocalizableConfig> GetLanguageList() => _list;

    public void LazyInit()
    {
        if (!_lazyInit)
            ReloadCurrentLocalizable();
    }

    /// <summary>
    /// Reads both tables even if they are loaded. A change of language needs this, because LazyInit
    /// alone would keep the old language's table.
    /// </summary>
    public void ReloadCurrentLocalizable()
    {
        _localizableData = LoadConfig<Dictionary<string, object?>>(LanguageUtils.GetCurrentLocalizedFileName());
        _currencySymbolData = LoadConfig<Dictionary<string, object?>>("CurrencySymbol.json");
    }

    /// <summary>Switches layouts, units of time and days of the week to the current language.</summary>
    public void ReloadFairyLocalizable()
    {
        UIDefaults.TextSource = LocalizedUtils.StringForKey;
        // One lookup serves singular, plural and short form, so all three are equal after this.
        TimeUnitWeek = TimeUnitWeeks = TimeUnitW = LocalizedUtils.StringForKey("周");
        TimeUnitDay = TimeUnitDays = TimeUnitD = LocalizedUtils.StringForKey("天");
        TimeUnitH = LocalizedUtils.StringForKey("小时");
        TimeUnitM = LocalizedUtils.StringForKey("分钟");
        TimeUnitS = LocalizedUtils.StringForKey("秒");
        // Replaces the dictionary instead of changing it, so a reference taken earlier still has
        // the old names.
        weekDayStrDict = new()
        {
            [DayOfWeek.Sunday] = LocalizedUtils.StringForKey("周日"),
            [DayOfWeek.Monday] = LocalizedUtils.StringForKey("周一"),
            [DayOfWeek.Tuesday] = LocalizedUtils.StringForKey("周二"),
            [DayOfWeek.Wednesday] = LocalizedUtils.StringForKey("周三"),
            [DayOfWeek.Thursday] = LocalizedUtils.StringForKey("周四"),
            [DayOfWeek.Friday] = LocalizedUtils.StringForKey("周五"),
            [DayOfWeek.Saturday] = LocalizedUtils.StringForKey("周六"),
        };
        DateTimeFormatter.ChangeLanguage();
    }

    protected override void OnInit()
    {
        _configRelativeURL = "localizable.bytes";
        isProtobuf = true;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        // An empty root stands in for a missing file: the list is then empty and every title is
        // "English".
        _localizableConfigRoot = ParseProtobufConfig<LocalizableConfigRoot>(textAsset) ?? new LocalizableConfigRoot();
        _list.Clear();
        // Languages with the same Order stay in the order of the file, as OrderBy is stable.
        _list.AddRange(_localizableConfigRoot.Config.Where(each => each.ShowView).OrderBy(each => each.Order));
        // The next request for a text reads the tables again.
        _lazyInit = false;
    }

    /// <summary>Null if the file is missing or contains something else.</summary>
    private static A? LoadConfig<A>(string? configRelativeURL) where A : class
    {
        if (configRelativeURL == null || FileUtils.Instance.LoadFromFile<TextAsset>(configRelativeURL) is not { } file)
            return null;

        return JsonParse.DeserializeObject<A>(AssetCrypto.PrepareConfigText(file, configRelativeURL));
    }
}
