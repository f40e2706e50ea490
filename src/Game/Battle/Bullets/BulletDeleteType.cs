namespace Game.Battle;

/// <summary>What ends a flying bullet.</summary>
public static partial class BulletDeleteType
{
    public const int none = 0;

    /// <summary>The bullet has flown the length of its range.</summary>
    public const int moveRange = 1;

    /// <summary>The bullet has reached its target point.</summary>
    public const int rearchTarget = 2;

    public const int contact = 3;
}
