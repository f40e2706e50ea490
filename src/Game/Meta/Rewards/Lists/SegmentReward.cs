namespace Game.Meta;

/// <summary>Rewards that grow by steps of some hundred stages.</summary>
public static class SegmentReward
{
    private static readonly LevelCountListObject Factors = new(
    [
        .. new (int Level, int Count)[] { (0, 50), (100, 100), (500, 200), (1000, 300), (1500, 400), (2000, 500), (3000, 600), (4000, 700) }
            .Select(static object? (band) => new Dictionary<string, object?> { ["lv"] = band.Level, ["cnt"] = band.Count }),
    ]);

    public static double GetFinalRewardCount(double baseCount, int stage) => baseCount * Factors.getCount(stage, 1);

    /// <summary>Replaces a growing reward by the plain resource with the amount for this stage.</summary>
    public static SimpleRewardConfig InstantiateReward(SimpleRewardConfig cfg, int stage) =>
        cfg.rewardType == SimpleRewardType.SegmentResource
            ? new SimpleRewardConfig(SimpleRewardType.Resource, cfg.rewardId, GetFinalRewardCount(cfg.count, stage))
            : cfg;
}
