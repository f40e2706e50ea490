namespace Game.Battle;

/// <summary>What ends a bullet on its way.</summary>
public static class BulletDeleteType
{
    public const int none = 0;

    /// <summary>It has flown so far.</summary>
    public const int moveRange = 1;

    /// <summary>It is where it was aimed at.</summary>
    public const int rearchTarget = 2;

    public const int contact = 3;

    /// <summary>As texts call them.</summary>
    public static readonly IReadOnlyDictionary<string, int> typeMap = new Dictionary<string, int>
    {
        ["none"] = none,
        ["moveRange"] = moveRange,
        ["reachTarget"] = rearchTarget,
        ["contact"] = contact,
    };
}
