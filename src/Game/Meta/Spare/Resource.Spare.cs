namespace Game.Meta;

partial class Resource
{
    /// <summary>The last id of the first, gapless range.</summary>
    public const int ConfigMax = 96;

    public const int ResourceForTraining = 1;
    public const int ResourceForShop = 2;
    public const int ResourceForSectBook = 3;
    public const int ResourceForMind = 4;
    public const int ResourceForBook = 5;
    public const int ResourceForTalent = 8;

    public static string getResourceIcon2(int id) => ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id)?.ShowUrl ?? "";

    public static int GetForgeMat1ByWeaponCategory(int c) => ForgeMat1[c];

    public static int GetForgeMat2ByWeaponCategory(int c) => ForgeMat1[c] + 1;

    public static int GetForgeMat3ByWeaponCategory(int c) => ForgeMat1[c] + 2;

    /// <summary>The first of the three smithing materials of each weapon category; the others have the next two ids.</summary>
    public static readonly Dictionary<int, int> ForgeMat1 = new()
    {
        [1] = FistForgeMat1,
        [2] = SwordForgeMat1,
        [3] = BladeForgeMat1,
        [4] = StickForgeMat1,
        [5] = CommonForgeMat1,
    };
}
