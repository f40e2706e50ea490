namespace Game.Meta;

/// <summary>How a window shows rewards.</summary>
public static class RewardWindowType
{
    public const string Normal = "normal";
    /// <summary>A single reward with its description.</summary>
    public const string Detail = "detail";
}
