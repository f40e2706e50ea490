namespace Game.Meta;

/// <summary>The kinds of offers after a defeat.</summary>
public static class ReviveType
{
    public const int Ads = 0;
    public const int Gem = 1;
    public const int Normal = 2;

    /// <summary>The time has run out: buys time instead of a life.</summary>
    public const int Limit = 3;

    public const int None = 4;
}
