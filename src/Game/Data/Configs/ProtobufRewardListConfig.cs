/*
 * Converts a reward message to the list that the game uses, plain rewards first and lucky boxes
 * after them.
 */
namespace Game.Data;

partial class ProtobufRewardListConfig
{
    public SimpleRewardListConfig convertToSimpleRewardListConfig() => Reward.ToRewards(LuckyBoxReward);

    /// <summary>For configuration from before boxes had multipliers: it takes their plain amounts.</summary>
    public SimpleRewardListConfig convertToSimpleRewardListConfigOld()
    {
        // Called without the boxes, since they are added below in their plain form and would
        // otherwise be in the list twice.
        var list = Reward.ToRewards();
        list.add(
            new SimpleRewardListConfig(LuckyBoxReward.ToDictionary(static pair => pair.Key, static object? (pair) => Plain(pair.Value))));
        return list;
    }

    /// <summary>
    /// Builds the dictionary form of a box; an unset showPackageCount becomes false, and each stage
    /// band keeps only lv and cnt.
    /// </summary>
    private static Dictionary<string, object?> Plain(ProtobufLuckyBoxConfig box) => new()
    {
        ["module"] = box.Module,
        ["showPackageCount"] = box is { HasShowPackageCount: true, ShowPackageCount: true },
        ["type"] = box.Type,
        ["stage"] = box.Stage.Select(static object? (band) => new Dictionary<string, object?> { ["lv"] = band.Lv, ["cnt"] = band.Cnt }).ToList(),
    };
}

partial class ProtobufLuckyBoxConfig
{
}
