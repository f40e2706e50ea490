namespace Game.Meta;

/// <summary>The mark on a reward.</summary>
public static class RewardTipType
{
    public const int None = 0;
    /// <summary>For winning a level for the first time.</summary>
    public const int FirstDown = 1;
    public const int Trial = 2;
    /// <summary>The player has wished for this reward.</summary>
    public const int Wish = 3;
}
