namespace Game.UI;

/// <summary>
/// A badge. Badges form a tree: one is lit if its own feature lights it or one below it is lit, so that a button
/// shows the news of everything behind it. A locked badge is never lit and doesn't light its parent.
/// </summary>
public sealed class RedPointObj(string key) : IBadge
{
    private const string Own = "base";

    private RedPointObj? _parent;
    private bool _isLocked;

    /// <summary>Raised when its marks or its lock have changed.</summary>
    public event Action<RedPointObj>? statusChangeEvent;

    public string key { get; } = key;

    /// <summary>The sources that light it, by the type of mark.</summary>
    public Dictionary<RedPointType, MultiplyObjectByBool> objDict { get; } = [];

    public bool isRedPoint
    {
        get => get(RedPointType.RedPoint);
        set => set(RedPointType.RedPoint, value);
    }

    public bool isNew
    {
        get => get(RedPointType.New);
        set => set(RedPointType.New, value);
    }

    public bool isUpgrade
    {
        get => get(RedPointType.upgrade);
        set => set(RedPointType.upgrade, value);
    }

    /// <summary>Whether something free waits behind it. The main screen shows a red dot only then.</summary>
    public bool isFree
    {
        get => get(RedPointType.Free);
        set => set(RedPointType.Free, value);
    }

    public RedPointObj? parent
    {
        get => _parent;
        set
        {
            if (_parent == value)
                return;

            foreach (var type in objDict.Keys.ToArray())
                _parent?.Set(type, key, false);
            _parent = value;
            ReportAll();
        }
    }

    public bool isLocked
    {
        get => _isLocked;
        set
        {
            if (_isLocked == value)
                return;

            _isLocked = value;
            ReportAll();
            statusChangeEvent?.Invoke(this);
        }
    }

    public bool get(RedPointType type) => !_isLocked && objDict.TryGetValue(type, out var lit) && lit.result;

    public void set(RedPointType type, bool value) => Set(type, Own, value);

    /// <summary>Removes all sources without an event.</summary>
    public void clear() => objDict.Clear();

    private void Set(RedPointType type, string source, bool value)
    {
        var before = get(type);
        if (!objDict.TryGetValue(type, out var lit))
            objDict[type] = lit = new MultiplyObjectByBool(false, UnitCalculate.Or);
        lit.set(source, value);
        var now = get(type);
        if (now == before)
            return;

        statusChangeEvent?.Invoke(this);
        _parent?.Set(type, key, now);
    }

    private void ReportAll()
    {
        foreach (var type in objDict.Keys.ToArray())
            _parent?.Set(type, key, get(type));
    }
}
