/*
 * Maps each kind of chips to its texts and icon. ResourceChipStack reads the description and the
 * icon from here, and EquipmentChip takes its weapon constant from this class.
 */
namespace Game.Meta;

/// <summary>Name, description (what the chips can make) and icon of a kind of chips, in the player's language.</summary>
public sealed record EquipmentChipTypeInfo(string defaultName, string desc, string url);

/// <summary>The kinds of chips.</summary>
public static class EquipmentChipType
{
    /// <summary>
    /// EquipmentChip writes most of these words again as literals in its table and in Fits, so a
    /// changed value must be changed there too, or lookups by its type find nothing.
    /// </summary>
    public const string
        Weapon = "weapon", Armor = "armor", Fist = "fist", Sword = "sword", Blade = "blade", Stick = "stick",
        Helmet = "helmet", Cloth = "cloth", Boot = "boot", Wrist = "wrist", Ring = "ring";

    /// <summary>
    /// Holds translation keys, not finished texts; getChipTypeInfo translates them at each call, so
    /// nothing here is tied to one language.
    /// </summary>
    private static readonly Dictionary<string, (string Name, string Desc, string Url)> InfoDict = new()
    {
        [Weapon] = ("武器碎片", "拳套/剑/刀/棍武器", "ui://EquipmentSkillUI/RandomWeapon"),
        [Armor] = ("装备碎片", "头盔/胸甲/靴子/护腕装备", "ui://EquipmentSkillUI/RandomArmor"),
        [Fist] = ("拳套碎片", "拳套", "ui://EquipmentSkillUI/RandomFist"),
        [Sword] = ("剑碎片", "剑", "ui://EquipmentSkillUI/RandomSword"),
        [Blade] = ("刀碎片", "刀", "ui://EquipmentSkillUI/RandomBlade"),
        [Stick] = ("棍碎片", "棍", "ui://EquipmentSkillUI/RandomStick"),
        [Helmet] = ("帽子碎片", "头盔", "ui://EquipmentSkillUI/RandomHat"),
        [Cloth] = ("衣服碎片", "胸甲", "ui://EquipmentSkillUI/RandomCloth"),
        [Boot] = ("鞋子碎片", "靴子", "ui://EquipmentSkillUI/RandomBoot"),
        [Wrist] = ("护腕碎片", "护腕", "ui://EquipmentSkillUI/RandomWrist"),
        [Ring] = ("戒指碎片", "戒指", "ui://EquipmentSkillUI/RandomRing"),
    };

    public static EquipmentChipTypeInfo? getChipTypeInfo(string type) => InfoDict.TryGetValue(type, out var kind)
        ? new EquipmentChipTypeInfo(LocalizedUtils.StringForKey(kind.Name), LocalizedUtils.StringForKey(kind.Desc), kind.Url)
        : null;

    /// <summary>
    /// An unknown type gives an empty text instead of null, so callers can put the result straight
    /// into a label or a format.
    /// </summary>
    public static string GetName(string type) => getChipTypeInfo(type)?.defaultName ?? "";

    public static string GetDesc(string type) => getChipTypeInfo(type)?.desc ?? "";
}
