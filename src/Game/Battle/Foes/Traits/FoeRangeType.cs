namespace Game.Battle;

/// <summary>The shape of the area that an attack reaches.</summary>
public static class FoeRangeType
{
    public const int circle = 0;

    /// <summary>Along the ground, ahead of the attacker.</summary>
    public const int rect = 1;

    public const int hollow = 2;
    public const int weakRect = 3;
    public const int hollowPart = 4;

    // The names in configuration.
    public const string circleKey = "circle";
    public const string rectKey = "rect";
    public const string hollowKey = "hollow";
    public const string weakRectKey = "weakRect";
    public const string hollowPartKey = "hollowPart";

    public static readonly Dictionary<string, int> Types = new()
    {
        [circleKey] = circle,
        [rectKey] = rect,
        [hollowKey] = hollow,
        [weakRectKey] = weakRect,
        [hollowPartKey] = hollowPart,
    };
}
