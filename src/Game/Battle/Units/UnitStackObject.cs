namespace Game.Battle;

/// <summary>A stack of units of one kind that wait to be used again.</summary>
public sealed partial class UnitStackObject(UnitStackConfig config)
{
    public UnitStackConfig config { get; } = config;

    public List<Unit> stack { get; } = [];

    /// <summary>The number of units that have left the stack.</summary>
    public int count { get; set; }
}
