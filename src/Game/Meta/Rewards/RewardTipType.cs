namespace Game.Meta;

/// <summary>The mark on a reward.</summary>
public enum RewardTipType
{
    None = 0,
    /// <summary>For winning a level for the first time.</summary>
    FirstDown = 1,
    Trial = 2,
    /// <summary>The player has wished for this reward.</summary>
    Wish = 3,
}
