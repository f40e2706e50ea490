/*
 * Keeps the totals and high-water marks of the player's houses. Part levels are summed on demand
 * over the houses that are not locked, while maxPassHouse, currentHouse and curPartLevel are
 * stored maxima that only rise between calls of updateValue. Unlock and upgrade through this
 * class, because it raises the maxima once the house has accepted the change.
 */
namespace Game.Modes;

/// <summary>All houses: finished ones, the current one, and later ones.</summary>
public sealed partial class HouseDataRoot : SimpleDataRoot<HouseConfig, HouseData, HouseConfigRoot>
{
    public int maxPassHouse { get; private set; }

    /// <summary>The house being built, or the last one if all are finished; 0 before the tour is unlocked.</summary>
    public int currentHouse { get; private set; }

    /// <summary>The highest value of <see cref="currentPartLevel"/> so far.</summary>
    [Saved("cpl")] public int curPartLevel { get; private set; }

    public HouseData? currentHouseData => getData(currentHouse);
    public int currentPartLevel => Begun.Sum(static house => house.currentPartLevel);
    public int totalPartLevel => Begun.Sum(static house => house.totalPartLevel);

    private IEnumerable<HouseData> Begun => dataList.Where(static house => !house.lockStatus);

    public bool unlockHouse(HouseData house)
    {
        if (!house.unlock())
            return false;

        currentHouse = Math.Max(currentHouse, house.id);
        return true;
    }

    public void CountPassed(HouseData house) => maxPassHouse = Math.Max(maxPassHouse, house.id);

    public bool upgradeLevel(HouseData house, HousePartData part, int level)
    {
        if (!house.upgradeLevel(part, level))
            return false;

        curPartLevel = Math.Max(curPartLevel, currentPartLevel);
        return true;
    }

    /// <summary>
    /// Matches parts by id across houses, so a house without this part adds 0: levels 5, 5 and 2 in
    /// three begun houses give 12.
    /// </summary>
    public int getCurrentLevel(HousePartData part) => Begun.Sum(house => house.part.GetValueOrDefault(part.id)?.level ?? 0);

    public int getTotalLevel(HousePartData part) => MaxLevels(Begun, part);

    public int getTotalPartLevel(HouseData house) => UpTo(house).Sum(static one => one.totalPartLevel);

    public int getTotalPartLevel(HouseData house, HousePartData part) => MaxLevels(UpTo(house), part);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("hl", currentHouse);
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        // Pairs each house with its successor: houses 1, 2, 3 give (1, 2) and (2, 3), so the first
        // prev and the last next are not set here.
        foreach (var (earlier, later) in dataList.Zip(dataList.Skip(1)))
            (earlier.next, later.prev) = (later, earlier);
        // FindLast yields the highest id only while dataList is in ascending order. This must
        // precede the next line, which falls back on it: with houses 1 to 3 passed and none in
        // unlockStatus, currentHouse becomes 3.
        maxPassHouse = dataList.FindLast(static house => house.passStatus)?.id ?? 0;
        currentHouse = dataList.FindLast(static house => house.unlockStatus)?.id ?? maxPassHouse;
        curPartLevel = Math.Max(curPartLevel, currentPartLevel);
    }

    private static int MaxLevels(IEnumerable<HouseData> houses, HousePartData part) =>
        houses.Sum(house => house.part.GetValueOrDefault(part.id)?.maxLevel ?? 0);

    private IEnumerable<HouseData> UpTo(HouseData house) => dataList.Where(one => one.id <= house.id);
}
