namespace Game.Meta;

/// <summary>The kinds of conditions that unlock a feature.</summary>
public static class UnlockSystemType
{
    public const int Stage = 0;
    public const int Level = 1;
    public const int Reset = 2;

    public static readonly Dictionary<string, int> Types = new() { ["stage"] = Stage, ["level"] = Level, ["reset"] = Reset };
}
