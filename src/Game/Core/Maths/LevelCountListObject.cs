namespace Game.Core;

/// <summary>Amounts by level, given by the levels at which they change: [{"lv": 1, "cnt": 5}, {"lv": 10, "cnt": 8}].</summary>
public sealed class LevelCountListObject
{
    public LevelCountListObject() { }

    public LevelCountListObject(List<object?>? list) => initialize(list);

    public ExtendList<LevelCountObject> objs { get; } = new();

    public void initialize(List<object?>? list)
    {
        if (list == null || list.Count == 0)
            return;

        foreach (var element in list)
            objs.Add(new LevelCountObject(ObjectConvert.toDictionary(element)));
        sort();
    }

    /// <summary>Sorts the bands and sets the end of each to the beginning of the next.</summary>
    public void sort()
    {
        objs.Sort(static (a, b) => a.beginLevel.CompareTo(b.beginLevel));
        var bands = objs.ToArray;
        for (var i = 0; i < bands.Length; i++)
            bands[i].endLevel = i + 1 < bands.Length ? bands[i + 1].beginLevel : int.MaxValue;
    }

    /// <param name="tp">Whether the level at which a band begins still belongs to the band before (0) or to the new one (1).</param>
    /// <returns>The first band's amount for a level below all bands, 0 without any.</returns>
    public double getCount(int level, int tp = 0)
    {
        var bands = objs.ToArray;
        foreach (var band in bands)
        {
            if (tp == 0 && band.beginLevel < level && level <= band.endLevel
                || tp == 1 && band.beginLevel <= level && level < band.endLevel)
                return band.count;
        }

        return bands.Length == 0 ? 0 : bands[0].count;
    }

    /// <summary>The band after that of the level; the last one if there is none.</summary>
    public LevelCountObject? getNextObj(int level)
    {
        var bands = objs.ToArray;
        for (var i = 0; i + 1 < bands.Length; i++)
        {
            if (bands[i].beginLevel < level && level <= bands[i].endLevel)
                return bands[i + 1];
        }

        return bands.LastOrDefault();
    }
}
