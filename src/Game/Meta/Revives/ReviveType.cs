namespace Game.Meta;

/// <summary>What another chance costs.</summary>
public static class ReviveType
{
    public const int Ads = 0;
    public const int Gem = 1;
    public const int Normal = 2;

    /// <summary>More time instead of another life.</summary>
    public const int Limit = 3;

    public const int None = 4;
}
