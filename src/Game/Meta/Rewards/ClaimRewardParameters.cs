namespace Game.Meta;

/// <summary>How a reward is claimed.</summary>
/// <param name="reward">It is really given.</param>
/// <param name="multiple">So many times.</param>
/// <param name="source">What the statistics call it.</param>
public sealed record ClaimRewardParameters(bool reward = true, double multiple = 1, string source = "奖励获得")
{
    public static readonly ClaimRewardParameters Default = new();
}
