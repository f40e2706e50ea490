namespace Game.Meta;

/// <summary>The mark at a reward.</summary>
public static class RewardTipType
{
    public const int None = 0;
    /// <summary>For the first time that a level is won.</summary>
    public const int FirstDown = 1;
    public const int Trial = 2;
    /// <summary>The player had wished for it.</summary>
    public const int Wish = 3;
}
