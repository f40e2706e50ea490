namespace Game.Meta;

/// <summary>Why there is another list of rewards after the first.</summary>
public static class ExtraRewardCategory
{
    public const int Mind = 1;
    /// <summary>After so many chests there is something for sure.</summary>
    public const int Guarantee = 2;
}
