/*
 * Numbers the equipment types and gives each its translated name and picture name. The numbers
 * also serve as loadout slots and enter the keys of upgrade tables, so other code and the
 * configuration depend on their values.
 */
namespace Game.Meta;

/// <summary>The types of equipment.</summary>
/// <param name="name">The name that the player reads.</param>
/// <param name="text">The name in picture names.</param>
public sealed partial record Equipment(int id, string name, string text)
{
    public const int All = -1;
    /// <summary>
    /// EquipmentConfig.reload derives a default upgrade id as quality id + 100 * type: a helmet (1)
    /// with quality id 3 looks for 103.
    /// </summary>
    public const int Weapon = 0;
    public const int Helmet = 1;
    public const int Armor = 2;
    public const int Boot = 3;
    public const int Wrist = 4;
    public const int Amulet = 5;
    public const int Ring = 6;
    public const int Material = 7;
    /// <summary>
    /// Equals Material, the end of the unbroken run from 0; the vanity types and Skin lie beyond
    /// it.
    /// </summary>
    public const int Max = 7;
    public const int VanityWeapon2 = 10;
    public const int VanityHelmet2 = 11;
    public const int VanityArmor2 = 12;
    public const int VanityBoot2 = 13;
    public const int VanityWrist2 = 14;
    public const int Skin = 100;

    /// <summary>
    /// The same four types as in EquipmentConfig.isAcc; change both together.
    /// </summary>
    public static readonly IReadOnlyList<int> AllZB = [Helmet, Armor, Boot, Wrist];

    /// <summary>
    /// Names are translated once, when the table is built. An id listed twice would make
    /// ToDictionary throw.
    /// </summary>
    public static readonly Dictionary<int, Equipment> Types = new (int Id, string Name, string Text)[]
    {
        (Weapon, "武器", "weapon"), (Helmet, "头盔", "helmet"), (Armor, "衣服", "armor"), (Boot, "鞋子", "boot"), (Wrist, "护腕", "wrist"),
        (Amulet, "项链", "amulet"), (Ring, "戒指", "ring"), (Material, "材料", "material"),
        (VanityWeapon2, "武器", "weapon"), (VanityHelmet2, "头盔", "helmet"), (VanityArmor2, "衣服", "armor"),
        (VanityBoot2, "鞋子", "boot"), (VanityWrist2, "护腕", "wrist"), (Skin, "皮肤", "skin"),
    }.ToDictionary(static type => type.Id, static type => new Equipment(type.Id, LocalizedUtils.StringForKey(type.Name), type.Text));

    /// <summary>Empty for an unknown type.</summary>
    public static string GetNameById(int id) => Types.GetValueOrDefault(id)?.name ?? "";
}
