namespace Game.Meta;

/// <summary>The reason for a further list of rewards.</summary>
public static class ExtraRewardCategory
{
    public const int Mind = 1;
    /// <summary>A guaranteed reward after a number of chests.</summary>
    public const int Guarantee = 2;
}
