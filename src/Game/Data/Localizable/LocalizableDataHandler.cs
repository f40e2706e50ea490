namespace Game.Data;

/// <summary>
/// The texts of the language that is shown, by their source sentence, and the languages there are. The tables are read when the
/// first text is asked for.
/// </summary>
public sealed class LocalizableDataHandler : ConfigHandler<LocalizableDataHandler>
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

    // A language may have short forms of the units, and others for more than one.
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
            _lazyInit = true;
        }
    }

    public string LocalizedStringForKey(string? key, bool toUpper = true)
    {
        LazyInit();
        return string.IsNullOrEmpty(key) ? "" : _localizableData.stringValue(key, key);
    }

    /// <summary>"NT$" for "TWD".</summary>
    public string? GetCurrencySymbol(string code)
    {
        LazyInit();
        return _currencySymbolData.stringValue(code, null);
    }

    public string GetLanguageTitle(string language) =>
        _localizableConfigRoot.Config.FirstOrDefault(each => each.FileName == language)?.Title ?? LocalizableKeyEnglish;

    /// <summary>Those that the player can choose, in their order.</summary>
    public List<LocalizableConfig> GetLanguageList() => _list;

    public bool IsSelectLanguageStatus(string language) => language == LanguageUtils.GetCurrentLanguage();

    public void LazyInit()
    {
        if (!_lazyInit)
            ReloadCurrentLocalizable();
    }

    public void ReloadCurrentLocalizable()
    {
        _localizableData = LoadConfig<Dictionary<string, object?>>(LanguageUtils.GetCurrentLocalizedFileName());
        _currencySymbolData = LoadConfig<Dictionary<string, object?>>("CurrencySymbol.json");
    }

    /// <summary>From now on layouts, units of time and days of the week speak the language that is shown.</summary>
    public void ReloadFairyLocalizable()
    {
        UIDefaults.TextSource = LocalizedUtils.StringForKey;
        TimeUnitWeek = TimeUnitWeeks = TimeUnitW = LocalizedUtils.StringForKey("周");
        TimeUnitDay = TimeUnitDays = TimeUnitD = LocalizedUtils.StringForKey("天");
        TimeUnitH = LocalizedUtils.StringForKey("小时");
        TimeUnitM = LocalizedUtils.StringForKey("分钟");
        TimeUnitS = LocalizedUtils.StringForKey("秒");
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
        _localizableConfigRoot = ParseProtobufConfig<LocalizableConfigRoot>(textAsset) ?? new LocalizableConfigRoot();
        _list.Clear();
        _list.AddRange(_localizableConfigRoot.Config.Where(each => each.ShowView).OrderBy(each => each.Order));
        _lazyInit = false;
    }

    /// <summary>None when the file is missing or something else.</summary>
    private static A? LoadConfig<A>(string? configRelativeURL) where A : class
    {
        if (configRelativeURL == null || FileUtils.Instance.LoadFromFile<TextAsset>(configRelativeURL) is not { } file)
            return null;

        return JsonParse.DeserializeObject<A>(AssetCrypto.PrepareConfigText(file, configRelativeURL));
    }
}
