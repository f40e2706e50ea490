namespace Game.Battle;

/// <summary>A stack of units of one kind that wait to be used again. No kind of unit does: each is made when it comes.</summary>
public sealed class UnitStackObject(UnitStackConfig config)
{
    public UnitStackConfig config { get; } = config;

    public List<Unit> stack { get; } = [];

    /// <summary>The number of units that have left the stack.</summary>
    public int count { get; set; }

    public void clear()
    {
        stack.Clear();
        count = 0;
    }
}

/// <summary>Defines which units share a stack.</summary>
/// <param name="className">The units' class name.</param>
/// <param name="character">The units' character; null if all have the same appearance.</param>
public sealed record UnitStackConfig(string className, string? character);
