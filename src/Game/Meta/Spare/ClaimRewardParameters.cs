namespace Game.Meta;

/// <summary>How a reward is claimed.</summary>
/// <param name="reward">Whether the player really gets it.</param>
/// <param name="multiple">A factor for the amount.</param>
/// <param name="source">The name for the statistics.</param>
public sealed record ClaimRewardParameters(bool reward = true, double multiple = 1, string source = "奖励获得")
{
    public static readonly ClaimRewardParameters Default = new();
}
