/*
 * Gives equipment places and types integer ids and keeps one shared record for each in a static
 * table. Code that holds only a type id gets its record through the lookup, which logs an unknown
 * id and answers null.
 */
namespace Game.Meta;

/// <summary>A place where the hero wears equipment. A slot's id is also the equipment type that it takes.</summary>
public sealed partial record EquipmentSlot(int id, string name, int equipmentType)
{
    public const int Weapon = 0;
    public const int Helmet = 1;
    public const int Armor = 2;
    public const int Boot = 3;
    public const int Wrist = 4;
    public const int Amulet = 5;
    public const int Ring = 6;
    /// <summary>
    /// Equals Ring, the end of the unbroken run from 0; Material and the ids from 10 up lie outside
    /// it.
    /// </summary>
    public const int Max = 6;
    public const int Material = 7;
    public const int VanityWeapon2 = 10;
    public const int VanityHelmet2 = 11;
    public const int VanityArmor2 = 12;
    public const int VanityBoot2 = 13;
    public const int VanityWrist2 = 14;
    public const int Skin = 100;

    /// <summary>
    /// Each id is passed twice, as id and as equipmentType, which is why a type can serve as the
    /// key. A repeated id would make ToDictionary throw.
    /// </summary>
    public static readonly Dictionary<int, EquipmentSlot> Slots = new (int Id, string Name)[]
    {
        (Weapon, "武器"), (Helmet, "头盔"), (Armor, "护甲"), (Boot, "鞋子"), (Wrist, "护腕"), (Amulet, "项链"), (Ring, "戒指"),
        (Material, "材料"), (VanityWeapon2, "武器"), (VanityHelmet2, "头盔"), (VanityArmor2, "护甲"), (VanityBoot2, "鞋子"),
        (VanityWrist2, "护腕"), (Skin, "皮肤"),
    }.ToDictionary(static slot => slot.Id, static slot => new EquipmentSlot(slot.Id, slot.Name, slot.Id));

    /// <summary>The slots that a preset remembers.</summary>
    public static readonly IReadOnlyList<int> EquipSlotList = [Weapon, Helmet, Armor, Boot, Wrist];

    /// <summary>
    /// Callers must handle null, for instance for type 8, which has no entry.
    /// </summary>
    public static EquipmentSlot? GetSlotByType(int type)
    {
        if (Slots.TryGetValue(type, out var slot))
            return slot;

        Log.Error("找不到slotType" + type);
        return null;
    }
}
