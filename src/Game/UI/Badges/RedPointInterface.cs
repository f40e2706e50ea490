namespace Game.UI;

/// <summary>
/// The union of several badges without a common parent. It is no part of the tree, and its creator has to dispose it. Locks of
/// the badges that it follows are ignored.
/// </summary>
public sealed class RedPointInterface : IBadge, IDisposable
{
    private readonly List<RedPointObj> objList = [];
    private readonly Dictionary<RedPointType, MultiplyObjectByBool> objDict = [];

    public RedPointInterface(List<RedPointObj> objs)
    {
        foreach (var badge in objs)
        {
            objList.Add(badge);
            badge.statusChangeEvent += reloadObj;
            reloadObj(badge);
        }
    }

    /// <summary>Raised when its marks or its lock have changed.</summary>
    public event Action<RedPointInterface>? statusChangeEvent;

    public bool isRedPoint => get(RedPointType.RedPoint);

    public bool isNew => get(RedPointType.New);

    public bool isUpgrade => get(RedPointType.upgrade);

    public bool isLocked
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            statusChangeEvent?.Invoke(this);
        }
    }

    public bool get(RedPointType type) => !isLocked && objDict.TryGetValue(type, out var lit) && lit.result;

    /// <summary>Stops following the badges. The current values stay.</summary>
    public void Dispose()
    {
        foreach (var badge in objList)
            badge.statusChangeEvent -= reloadObj;
        objList.Clear();
    }

    private void reloadObj(RedPointObj badge)
    {
        foreach (var (type, lit) in badge.objDict.ToArray())
            set(type, badge.key, lit.result);
    }

    private void set(RedPointType type, string entryName, bool value)
    {
        var before = get(type);
        if (!objDict.TryGetValue(type, out var lit))
            objDict[type] = lit = new MultiplyObjectByBool(false, UnitCalculate.Or);
        lit.set(entryName, value);
        if (get(type) != before)
            statusChangeEvent?.Invoke(this);
    }
}
