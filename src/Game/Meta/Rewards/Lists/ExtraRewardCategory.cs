namespace Game.Meta;

/// <summary>The reason for a further list of rewards.</summary>
public enum ExtraRewardCategory
{
    Mind = 1,
    /// <summary>A guaranteed reward after a number of chests.</summary>
    Guarantee = 2,
}
