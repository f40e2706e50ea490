using System.Globalization;

namespace Game.Meta;

/// <summary>All chests: the configured ones, and chests of equipment that are generated from the digits of their ids.</summary>
public sealed partial class ChestConfigRoot : SimpleConfigRoot<ChestConfig>
{
    private const int WeaponKind = 2;
    private const int GearKind = 3;

    /// <summary>The rates of generated chests for one to five stars.</summary>
    public static readonly IReadOnlyList<double> DefaultRateForEquipQuality = [1216, 304, 76, 19, 1];

    /// <summary>The chests whose details show a picture.</summary>
    public HashSet<int> showLoaderChests { get; } = [6201, 6202, 6203, 6204, 6205, 6206];

    [Read("category")] public Dictionary<int, ChestCategoryConfig> categories { get; private set; } = [];

    public List<ChestConfig> configWithConvertStage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        configWithConvertStage = configList.FindAll(static chest => chest.stageConvertList.Count > 0);
        foreach (var chest in configList.ToArray())
            chest.reload(this);
    }

    public override ChestConfig? getConfig(int id) => getChestConfig(id);

    /// <summary>
    /// Returns the configured chest, or generates it from the digits of the id: 2 for weapons or 3 for gear, the weapon type or
    /// kind of gear (0 for any), the lowest number of stars and, optionally, the highest one and the weapon type for which the
    /// gear is. 3235 gives armor with three to five stars.
    /// </summary>
    public ChestConfig? getChestConfig(int id)
    {
        if (configs.TryGetValue(id, out var chest))
            return chest;

        var digits = id.ToString(CultureInfo.InvariantCulture);
        if (id < 100 || RowOfDigits([.. digits.Select(static digit => digit - '0')]) is not { } row)
            return null;

        chest = configs[id] = new ChestConfig();
        chest.initialize(digits, row);
        chest.reload(this);
        configList = [.. configList.Append(chest).OrderBy(static one => one.id)];
        return chest;
    }

    private static Dictionary<string, object?>? RowOfDigits(int[] digits)
    {
        if (ContentsOf(digits) is not { } contents)
            return null;

        var (lowest, highest) = (digits[2], digits.Length > 3 ? digits[3] : digits[2]);
        var pools = new List<object?>();
        for (var star = lowest; star <= highest; star++)
        {
            pools.Add(new Dictionary<string, object?>
            {
                ["rate"] = DefaultRateForEquipQuality.ElementAtOrDefault(star - 1),
                ["desc"] = LocalizedUtils.Format("一件{0}星随机{1}", star, contents.Detail ?? contents.Name),
                ["type"] = ChestPoolType.Equipment,
                ["equipmentType"] = contents.Types,
                ["weaponType"] = contents.Weapons,
                ["quality"] = new List<object?> { star - 1 },
                ["count"] = 1,
            });
        }

        return new()
        {
            ["name"] = LocalizedUtils.Format("{0}随机{1}", ChipRangeText.Stars(lowest, highest), contents.Name),
            ["category"] = contents.Category,
            ["quality"] = highest - 1,
            ["starLabel"] = lowest == highest ? "" : $"{lowest}-{highest}",
            ["pool"] = pools,
        };
    }

    private static Contents? ContentsOf(int[] digits)
    {
        var kind = digits[1];
        List<object?> goesWith = digits.Length == 5 ? [digits[4]] : [];
        return (digits[0], kind) switch
        {
            (GearKind, 0) => new(42, LocalizedUtils.StringForKey("防具"), [.. Equipment.AllZB], goesWith,
                LocalizedUtils.StringForKey("鞋子/护腕/头盔/衣服")),
            (GearKind, _) => Equipment.Types.TryGetValue(kind, out var gear) ? new(30 + kind, gear.name, [kind], goesWith) : null,
            (WeaponKind, 0) => new(41, LocalizedUtils.StringForKey("武器"), [Equipment.Weapon], []),
            (WeaponKind, _) => WeaponCategory.Weapons.TryGetValue(kind, out var weapon)
                ? new(20 + kind, weapon.name, [Equipment.Weapon], [kind])
                : null,
            _ => new(0, "", [], []),
        };
    }

    private sealed record Contents(int Category, string Name, List<object?> Types, List<object?> Weapons, string? Detail = null);
}
