namespace Game.Battle;

/// <summary>The rank of a foe.</summary>
public static class FoeType
{
    public const int Minion = 0;
    public const int Elite = 1;
    public const int Boss = 2;

    /// <summary>By their names in configuration.</summary>
    public static readonly Dictionary<string, int> Types = new() { ["minion"] = Minion, ["elite"] = Elite, ["boss"] = Boss };
}
