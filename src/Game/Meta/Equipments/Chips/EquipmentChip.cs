namespace Game.Meta;

/// <summary>A chip resource: enough chips make a chest with equipment of one kind and quality.</summary>
/// <param name="quality">The id of an <see cref="EquipmentQuality"/>: 0 is one star.</param>
/// <param name="chip">The number of chips for one chest.</param>
/// <param name="type">The kind of equipment, such as "boot"; "weapon" and "armor" stand for any weapon or gear.</param>
public sealed record EquipmentChip(int resourceType, int quality, int chip, string type, int chestId)
{
    public const string Weapon = EquipmentChipType.Weapon;

    private static readonly int[] Needed = [20, 30, 40, 60, 100, 150];

    private static readonly (string Type, int Chest)[] Kinds =
    [
        ("fist", 211), ("sword", 221), ("blade", 231), ("stick", 241), ("helmet", 311), ("cloth", 321), ("boot", 331), ("wrist", 341), ("ring", 361),
    ];

    public static readonly Dictionary<int, EquipmentChip> Objs = All().ToDictionary(static chip => chip.resourceType);

    public string name => Resource.getResourceName(resourceType);

    /// <summary>Whether this chip's chest can hold the equipment.</summary>
    public bool Fits(EquipmentConfig equipment) => equipment.quality.id == quality && type switch
    {
        Weapon => equipment.isWeapon,
        "armor" => equipment.isAcc,
        "fist" => equipment.weaponType == WeaponCategory.Fist,
        "sword" => equipment.weaponType == WeaponCategory.Sword,
        "blade" => equipment.weaponType == WeaponCategory.Blade,
        "stick" => equipment.weaponType == WeaponCategory.Stick,
        "helmet" => equipment.type == Equipment.Helmet,
        "cloth" => equipment.type == Equipment.Armor,
        "boot" => equipment.type == Equipment.Boot,
        "wrist" => equipment.type == Equipment.Wrist,
        _ => equipment.type == Equipment.Ring,
    };

    private static IEnumerable<EquipmentChip> All()
    {
        for (var q = 0; q < Needed.Length; q++)
        {
            yield return new EquipmentChip(Resource.Q0WChip + 2 * q, q, Needed[q], Weapon, 201 + q);
            yield return new EquipmentChip(Resource.Q0EChip + 2 * q, q, Needed[q], "armor", 301 + q);
        }

        for (var q = 0; q < Needed.Length; q++)
        {
            for (var kind = 0; kind < Kinds.Length; kind++)
                yield return new EquipmentChip(
                    Resource.Q0FistChip + Kinds.Length * q + kind, q, Needed[q], Kinds[kind].Type, Kinds[kind].Chest + q);
        }
    }
}

/// <summary>Whether the player has ever got chips of an equipment, and whether he has looked at them.</summary>
public enum EquipmentChipStatus
{
    Unobtained = 0,
    New = 1,
    Obtained = 2,
}
