namespace Game.Meta;

/// <summary>The resources: everything that the player has a number of, such as money, keys, materials and points.</summary>
public static partial class Resource
{
    /// <summary>The last id of the first, gapless range.</summary>
    public const int ConfigMax = 96;

    // The purposes for which resources are spent
    public const int ResourceForTraining = 1;
    public const int ResourceForShop = 2;
    public const int ResourceForSectBook = 3;
    public const int ResourceForMind = 4;
    public const int ResourceForBook = 5;
    public const int ResourceForUpgradeBreakthrough = 6;
    public const int ResourceForUpgradeEquip = 7;
    public const int ResourceForTalent = 8;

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

    /// <summary>The first of the three smithing materials of each weapon category; the others have the next two ids.</summary>
    public static readonly Dictionary<int, int> ForgeMat1 = new()
    {
        [1] = FistForgeMat1,
        [2] = SwordForgeMat1,
        [3] = BladeForgeMat1,
        [4] = StickForgeMat1,
        [5] = CommonForgeMat1,
    };

    public static bool isKey(int id) => KeyResource.Contains(id);

    public static bool isGoldKey(int id) => GoldKeyResource.Contains(id);

    public static bool isHDPoint(int id) => HDPointResource.Contains(id);

    public static string getResourceIcon(int id) => ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.Url ?? "";

    public static string getResourceDesc(int id) =>
        LocalizedUtils.StringForKey(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.Desc ?? "");

    public static string getResourceIcon2(int id) => ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.ShowUrl ?? "";

    public static string getResourceName(int id) =>
        LocalizedUtils.StringForKey(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.Title ?? "[错误]未知资源");

    public static int GetForgeMat1ByWeaponCategory(int c) => ForgeMat1[c];

    public static int GetForgeMat2ByWeaponCategory(int c) => ForgeMat1[c] + 1;

    public static int GetForgeMat3ByWeaponCategory(int c) => ForgeMat1[c] + 2;
}
