namespace Game.Battle;

/// <summary>Units of one kind that wait to be used again.</summary>
public sealed class UnitStackObject(UnitStackConfig config)
{
    public UnitStackConfig config { get; } = config;

    public List<Unit> stack { get; } = [];

    /// <summary>So many are out on the field.</summary>
    public int count { get; set; }

    public void clear()
    {
        stack.Clear();
        count = 0;
    }
}
