namespace Game.Meta;

public sealed class BlessConfigRoot : SimpleConfigRoot<BlessConfig>
{
    public Dictionary<int, BlessCategoryConfig> categories { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        categories = parameters.objectDictValueByDict<BlessCategoryConfig>("category");
        configList.ForEach(bless => bless.FindCategory(categories));
    }
}

/// <summary>A category of blessings, which rewards refer to. Its blessings share its name and description.</summary>
public sealed class BlessCategoryConfig : NSConfigObject
{
    public string? name { get; private set; }

    public string? desc { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
    }
}

/// <summary>A temporary bonus for one weapon type.</summary>
public sealed class BlessConfig : NSWeightObject
{
    private int categoryId;

    public BlessCategoryConfig? category { get; private set; }

    public DescObject descObj { get; private set; } = new(null);

    public string? className { get; private set; }

    public string? property { get; private set; }

    /// <summary>The duration in seconds, for each one that is given.</summary>
    public int effectTime { get; private set; }

    public int weaponType { get; private set; }

    public float rate { get; private set; }

    /// <summary>Whether its icon shines.</summary>
    public bool IsStrong => rate > 0.2f;

    public string localizedName => LocalizedUtils.StringForKey(category?.name);

    public string desc => descObj.getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        categoryId = parameters.intValue("category", 1);
        className = parameters.stringValue("className", null);
        property = parameters.stringValue("property", null);
        effectTime = parameters.intValue("effectTime");
        weaponType = parameters.intValue("weaponType");
        rate = parameters.floatValue("rate");
    }

    internal void FindCategory(Dictionary<int, BlessCategoryConfig> categories)
    {
        category = categories.GetValueOrDefault(categoryId);
        descObj = new DescObject(category?.desc);
        descObj.add("[weaponType]", () => Orange(WeaponCategory.GetNameById(weaponType)));
        descObj.add("[property]", () => BattlePropertyDataHandler.Instance.configRoot.GetConfig(property!).localizedName);
        descObj.add("[rate]", () => Orange($"{rate * 100:0}%"));
        descObj.add("[effectTime]", () => Orange($"{effectTime / 60}"));

        static string Orange(string text) => $"[color=#FF6600]{text}[/color]";
    }
}
