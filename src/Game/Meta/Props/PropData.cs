namespace Game.Meta;

/// <summary>How much the player has of one prop.</summary>
public sealed partial class PropData : UnitSimpleData<PropConfig>
{
    /// <summary>Raised after every change of <see cref="useCount"/>.</summary>
    public event Action<PropData>? useAction;

    /// <summary>The number of units.</summary>
    [Saved("uc")] public int useCount { get; private set; }

    /// <summary>Whether the player has switched a permanent effect on.</summary>
    [Saved("ac")] public bool active { get; private set; } = true;

    public bool isEnough => useCount > 0 && useCount >= config.cost;

    public void add(int cnt = 1) => Change(cnt * config.count);

    public void remove(int cnt = 1) => Change(-cnt * config.count);

    public void use() => Change(-config.cost);

    public void activeIn() => active = true;

    public void activeOut() => active = false;

    private void Change(int units)
    {
        useCount += units;
        useAction?.Invoke(this);
    }
}
