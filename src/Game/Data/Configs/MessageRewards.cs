using Google.Protobuf.Collections;

namespace Game.Data;

/// <summary>Reward lists from the forms in which messages carry them.</summary>
internal static class MessageRewards
{
    /// <summary>The boxes come last.</summary>
    public static SimpleRewardListConfig ToRewards(
        this MapField<string, double> counts, MapField<string, ProtobufLuckyBoxConfig>? boxes = null)
    {
        var list = new SimpleRewardListConfig();
        list.initializeByMapField(counts);
        foreach (var (key, box) in boxes ?? [])
            list.addLuckyBox(key, box);
        return list;
    }

    /// <summary>A reward that was left out gives nothing.</summary>
    public static SimpleRewardListConfig ToRewards(this ProtobufRewardListConfig? message) =>
        message?.convertToSimpleRewardListConfig() ?? [];

    /// <summary>A list is shown by its first entry, so that one carries the name.</summary>
    public static SimpleRewardListConfig Named(this SimpleRewardListConfig list, string name)
    {
        if (list.count > 0)
            list[0].rewardName = name;
        return list;
    }
}
