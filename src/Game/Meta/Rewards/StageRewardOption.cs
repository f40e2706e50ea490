namespace Game.Meta.Rewards;

/// <summary>An answer to the question that a stage reward may begin with.</summary>
// TODO: stage rewards - reading them
public sealed class StageRewardOption
{
    public const int DefaultOption = 1;

    public string title2 { get; init; } = "";

    /// <summary>What comes of it; none goes on to the reward at once.</summary>
    public string? desc2 { get; init; }

    public string btnTitle2 { get; init; } = "";

    /// <summary>Which of the reward lists it gives.</summary>
    public int result { get; init; } = DefaultOption;
}
