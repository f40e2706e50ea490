/*
 * Reads the blessings and joins each to its category in two steps. While a blessing is being read
 * it only keeps the category's id; when the root's base call is done, FindCategory looks the
 * category up and builds the description from its text. Before that, category is null and descObj
 * has no text.
 */
namespace Game.Meta;

public sealed partial class BlessConfigRoot : SimpleConfigRoot<BlessConfig>
{
    [Read("category")] public Dictionary<int, BlessCategoryConfig> categories { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        configList.ForEach(bless => bless.FindCategory(categories));
    }
}

/// <summary>A category of blessings, which rewards refer to. Its blessings share its name and description.</summary>
public sealed partial class BlessCategoryConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }
}

/// <summary>A temporary bonus for one weapon type.</summary>
public sealed partial class BlessConfig : NSWeightObject
{
    /// <summary>
    /// Only kept until FindCategory can resolve it; other code reads category.
    /// </summary>
    private int categoryId;

    public BlessCategoryConfig? category { get; private set; }

    public DescObject descObj { get; private set; } = new(null);

    [Read] public string? className { get; private set; }

    [Read] public string? property { get; private set; }

    /// <summary>The duration in seconds, for each one that is given.</summary>
    [Read] public int effectTime { get; private set; }

    [Read] public int weaponType { get; private set; }

    [Read] public float rate { get; private set; }

    /// <summary>Whether its icon shines.</summary>
    public bool IsStrong => rate > 0.2f;

    public string localizedName => LocalizedUtils.StringForKey(category?.name);

    public string desc => descObj.getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        // A blessing without this entry belongs to category 1.
        categoryId = parameters.intValue("category", 1);
    }

    internal void FindCategory(Dictionary<int, BlessCategoryConfig> categories)
    {
        // An unknown id leaves category null, and the description is then built from a null text.
        category = categories.GetValueOrDefault(categoryId);
        // The text is shared by the whole category, so the placeholders below bring in what
        // differs between its blessings.
        descObj = new DescObject(category?.desc);
        descObj.add("[weaponType]", () => Orange(WeaponCategory.GetNameById(weaponType)));
        descObj.add("[property]", () => BattlePropertyDataHandler.Instance.configRoot.GetConfig(property!).localizedName);
        // A rate of 0.25 reads 25%.
        descObj.add("[rate]", () => Orange($"{rate * 100:0}%"));
        // Integer division gives whole minutes: 600 seconds read 10, and 90 seconds read 1.
        descObj.add("[effectTime]", () => Orange($"{effectTime / 60}"));

        static string Orange(string text) => $"[color=#FF6600]{text}[/color]";
    }
}
