/*
 * Compares costs with what the player owns and does sums on lists of objects. Every check rests on
 * getLackCount, and the overloads that take a cost id first fetch its list from CostDataHandler.
 * An unknown cost id yields an empty list and so counts as affordable.
 */
namespace Game.Meta;

partial class ObjectDataHandler
{
    public string? getObjectKey(string type, int fid) => GetObjectConfig(type, fid)?.Key;

    public IReadOnlyList<ObjectConfig> getObjectConfigs() => configRoot?.Config ?? [];

    /// <summary>How much of a cost the player lacks. Only resources are checked; other kinds of costs count as paid.</summary>
    public double getLackCount(ObjectKeyCount item) =>
        GetObjectConfig(item.Key) is { Type: ObjectType.Resource } row
            ? ResourceDataHandler.Instance.getLackCount(row.Fid, item.Count, false)
            : 0;

    /// <summary>
    /// Gives the gold error whatever resource is lacking; the list check below tells gold from the
    /// rest. A null item costs nothing.
    /// </summary>
    public ServerErrorCode checkEnough(ObjectKeyCount? item) =>
        item == null || getLackCount(item) <= 0 ? ServerErrorCode.NO_ERROR : ServerErrorCode.GOLD_NOT_ENOUGH;

    public ServerErrorCode CheckEnough(int costId) => CheckEnough(CostDataHandler.Instance.getCostList(costId));

    /// <summary>The error code depends on the first resource that the player lacks.</summary>
    public ServerErrorCode CheckEnough(IReadOnlyList<ObjectKeyCount>? objects)
    {
        // A null list is treated as an empty one and gives no error.
        foreach (var item in objects ?? [])
        {
            if (item.Key == "" || getLackCount(item) <= 0)
                continue;

            // The config can't be null here: getLackCount is above 0 only for a key whose config
            // was found.
            return GetObjectConfig(item.Key)!.Fid == Resource.Gold ? ServerErrorCode.GOLD_NOT_ENOUGH : ServerErrorCode.OBJECT_NOT_ENOUGH;
        }

        return ServerErrorCode.NO_ERROR;
    }

    /// <summary>
    /// Looks at the first entry of the cost only and ignores the others.
    /// </summary>
    public double GetFirstLackCount(int costId) => CostDataHandler.Instance.getFirstCost(costId) is { } first ? getLackCount(first) : 0;

    public List<ObjectKeyCount> getLackCountList(int costId, bool ignoreZeroCount = false) =>
        getLackCountList(CostDataHandler.Instance.getCostList(costId), ignoreZeroCount);

    /// <summary>
    /// Entries that the player can pay stay in the result with a count of 0 unless ignoreZeroCount
    /// is set.
    /// </summary>
    public List<ObjectKeyCount> getLackCountList(IReadOnlyList<ObjectKeyCount> objects, bool ignoreZeroCount = false) =>
        [.. from item in objects
            where item.Key != ""
            let lack = getLackCount(item)
            where lack != 0 || !ignoreZeroCount
            select new ObjectKeyCount(item.Key, lack)];

    /// <summary>Adds both lists up: first the keys of the second list, then those that only the first has.</summary>
    public List<ObjectKeyCount>? mergeObjectList(List<ObjectKeyCount>? objects1, List<ObjectKeyCount>? objects2)
    {
        // Returns the list that isn't null itself, not a copy, so changing the result changes the
        // argument.
        if (objects1 == null || objects2 == null)
            return objects1 ?? objects2;

        // For example, [a 1, b 2] and [b 3, c 4] give [b 5, c 4] here, and a 1 is appended below.
        var both = objects2.ConvertAll(item =>
            new ObjectKeyCount(item.Key, item.Count + objects1.Where(other => other.Key == item.Key).Sum(static other => other.Count)));
        both.AddRange(from item in objects1
                      where objects2.TrueForAll(other => other.Key != item.Key)
                      select new ObjectKeyCount(item.Key, item.Count));
        return both;
    }

    /// <summary>
    /// Returns a new object, so the config's own entry keeps its count.
    /// </summary>
    public ObjectKeyCount multiplyObjectConfig(ObjectKeyCount item, long multiply) => new(item.Key, item.Count * multiply);
}
