namespace Game.Meta;

/// <summary>The resources: everything that the player has a number of, such as money, keys, materials and points.</summary>
public static partial class Resource
{
    // The purposes for which resources are spent
    public const int ResourceForUpgradeBreakthrough = 6;
    public const int ResourceForUpgradeEquip = 7;

    /// <summary>The keys that open chests.</summary>
    public static readonly HashSet<int> KeyResource =
        [Key1, Key2, Key3, Key4, Key11, Key12, Key21, Key22, Key31, Key32, Key41, Key42, Key101, Key102];

    public static readonly HashSet<int> GoldKeyResource = [Key3, Key4, Key11, Key12, Key21, Key22, Key31, Key32, Key41, Key42];

    /// <summary>The points of live events.</summary>
    public static readonly HashSet<int> HDPointResource =
    [
        HDPoint, HDPoint2, HDPoint3, HDPoint4, HDPoint6, HDPoint7, HDPoint8, BWHDPoint, HDPoint9, HDPoint10, HDPoint13, HDPoint15,
        HDPoint16, TrialHDPoint, CHDPoint, TreeHDPoint, CircleHDPoint, TrialHDPoint2, WeekHDPoint,
    ];

    public static bool isKey(int id) => KeyResource.Contains(id);

    public static bool isGoldKey(int id) => GoldKeyResource.Contains(id);

    public static bool isHDPoint(int id) => HDPointResource.Contains(id);

    public static string getResourceIcon(int id) => ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.Url ?? "";

    public static string getResourceDesc(int id) =>
        LocalizedUtils.StringForKey(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.Desc ?? "");

    public static string getResourceName(int id) =>
        LocalizedUtils.StringForKey(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.Title ?? "[错误]未知资源");
}
