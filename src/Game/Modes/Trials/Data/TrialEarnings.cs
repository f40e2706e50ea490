namespace Game.Modes;

/// <summary>What a run has earned so far that can't go on after a restart. The next start gives it.</summary>
/// <param name="Level">The level that the score has reached.</param>
public sealed record TrialEarnings(SimpleRewardListConfig Reward, double Score = 0, int Level = 0)
{
    public static TrialEarnings? Load(Dictionary<string, object?>? saved) =>
        saved == null ? null : new(new(saved.GetValueOrDefault("reward")), saved.doubleValue("score"), saved.intValue("level"));

    public Dictionary<string, object?> ToCacheData() => new() { ["reward"] = Reward.toCacheData(), ["score"] = Score, ["level"] = Level };
}
