namespace Game.Meta;

/// <summary>The weapon types, and other categories that equipment may be for.</summary>
/// <param name="key">The name in the configuration.</param>
/// <param name="keyZh">The name in skills.</param>
/// <param name="name">The name that the player reads.</param>
public sealed record WeaponCategory(int id, string? key, string? keyZh, string name)
{
    public const int All = -1;
    public const int None = 0;
    public const int Fist = 1;
    public const int Sword = 2;
    public const int Blade = 3;
    public const int Stick = 4;

    /// <summary>Fits every weapon.</summary>
    public const int Common = 5;

    public const int Skin = 6;
    public const int NormalAttack = 10;
    public const int Dodge = 11;
    public const int Hitfly = 12;

    public static readonly int[] AllByWQ = [Fist, Sword, Blade, Stick];

    public static readonly int[] AllByZB = [Fist, Sword, Blade, Stick, Common];

    public static readonly Dictionary<int, WeaponCategory> Weapons = new WeaponCategory[]
    {
        Make(All, null, null, "全部"),
        Make(Fist, "fist", "拳", "拳套"),
        Make(Sword, "sword", "剑", "剑"),
        Make(Blade, "blade", "刀", "刀"),
        Make(Stick, "stick", "棍", "棍"),
        Make(Common, "common", "通用", "通用"),
        Make(Skin, "skin", "皮肤", "皮肤"),
        Make(NormalAttack, "普攻", "normalAttack", "普攻"), // key and keyZh are swapped, as in the configuration
        Make(Dodge, "dodge", "闪避", "闪避"),
        Make(Hitfly, "hitfly", "击飞", "击飞"),
    }.ToDictionary(static weapon => weapon.id);

    public static WeaponCategory? GetWeaponByKey(string? key) =>
        key == null ? null : Weapons.Values.FirstOrDefault(weapon => weapon.key == key);

    public static WeaponCategory? GetWeaponByKeyZh(string? keyZh) =>
        keyZh == null ? null : Weapons.Values.FirstOrDefault(weapon => weapon.keyZh == keyZh);

    public static string GetNameById(int id) => Weapons[id].name;

    private static WeaponCategory Make(int id, string? key, string? keyZh, string name) =>
        new(id, key, keyZh, LocalizedUtils.StringForKey(name));
}
