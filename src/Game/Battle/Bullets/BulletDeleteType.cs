namespace Game.Battle;

/// <summary>What ends a flying bullet.</summary>
public static class BulletDeleteType
{
    public const int none = 0;

    /// <summary>The bullet has flown the length of its range.</summary>
    public const int moveRange = 1;

    /// <summary>The bullet has reached its target point.</summary>
    public const int rearchTarget = 2;

    public const int contact = 3;

    /// <summary>The names of these types in data rows.</summary>
    public static readonly IReadOnlyDictionary<string, int> typeMap = new Dictionary<string, int>
    {
        ["none"] = none,
        ["moveRange"] = moveRange,
        ["reachTarget"] = rearchTarget,
        ["contact"] = contact,
    };
}
