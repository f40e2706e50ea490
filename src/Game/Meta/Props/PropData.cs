namespace Game.Meta;

/// <summary>How much the player has of one prop.</summary>
public sealed class PropData : UnitSimpleData<PropConfig>
{
    /// <summary>Raised after every change of <see cref="useCount"/>.</summary>
    public event Action<PropData>? useAction;

    /// <summary>The number of units.</summary>
    public int useCount { get; private set; }

    /// <summary>Whether the player has switched a permanent effect on.</summary>
    public bool active { get; private set; } = true;

    public bool isEnough => useCount > 0 && useCount >= config.cost;

    public void add(int cnt = 1) => Change(cnt * config.count);

    public void remove(int cnt = 1) => Change(-cnt * config.count);

    public void use() => Change(-config.cost);

    public void activeIn() => active = true;

    public void activeOut() => active = false;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("uc", useCount);
        cacheData.setBool("ac", active, true);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        useCount = parameters.intValue("uc");
        active = parameters.boolValue("ac", true);
    }

    private void Change(int units)
    {
        useCount += units;
        useAction?.Invoke(this);
    }
}
