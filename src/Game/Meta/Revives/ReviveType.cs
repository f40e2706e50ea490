namespace Game.Meta;

/// <summary>The kinds of offers after a defeat.</summary>
public enum ReviveType
{
    Ads = 0,
    Gem = 1,
    Normal = 2,

    /// <summary>The time has run out: buys time instead of a life.</summary>
    Limit = 3,

    None = 4,
}
