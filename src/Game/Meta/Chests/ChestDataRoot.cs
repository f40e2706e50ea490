using System.Globalization;

namespace Game.Meta;

/// <summary>How many chests the player has opened, and the weapon type that he gets most often.</summary>
public sealed partial class ChestDataRoot : SimpleDataRoot<ChestConfig, ChestData, ChestConfigRoot>
{
    private const int MajorWeight = 700;
    private const int OtherWeight = 75;

    /// <summary>The number of opened chests, by chest id.</summary>
    public Dictionary<int, int> drawCount { get; private set; } = [];

    /// <summary>The favoured weapon type, one of <see cref="WeaponCategory.AllByWQ"/>. Drawn once for each player.</summary>
    [Saved("mct")] public int majorEquipChipType { get; private set; } = IC.NotFound;

    public List<SimpleWeightObj<int>> equipChipWeightList { get; private set; } = [];

    private Dictionary<string, object?> rawDrawCount =>
        drawCount.ToDictionary(static pair => pair.Key.ToString(CultureInfo.InvariantCulture), static object? (pair) => pair.Value);

    /// <summary>The weights of all weapon types for a player with this favoured one.</summary>
    public static List<SimpleWeightObj<int>> WeightsFor(int major) =>
        [.. WeaponCategory.AllByZB.Select(kind => new SimpleWeightObj<int>(kind, kind == major ? MajorWeight : OtherWeight))];

    public void statChestDraw(int id, int count) => drawCount[id] = drawCount.GetValueOrDefault(id) + count;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["drawCount"] = rawDrawCount;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        drawCount = [];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        drawCount = parameters.intDictValue("drawCount");
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (majorEquipChipType == IC.NotFound)
            majorEquipChipType = WeaponCategory.AllByWQ.getRandomOne();
        equipChipWeightList = WeightsFor(majorEquipChipType);
    }
}

/// <summary>Exists to restore a chest's configured odds when a player is loaded.</summary>
public sealed class ChestData : UnitSimpleData<ChestConfig>
{
    protected override void updateValue()
    {
        base.updateValue();
        config.resetPool();
    }
}
