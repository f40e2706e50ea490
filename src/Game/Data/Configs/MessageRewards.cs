using Google.Protobuf.Collections;

namespace Game.Data;

/// <summary>Converts the reward lists of messages.</summary>
internal static class MessageRewards
{
    /// <summary>Boxes come last.</summary>
    public static SimpleRewardListConfig ToRewards(
        this MapField<string, double> counts, MapField<string, ProtobufLuckyBoxConfig>? boxes = null)
    {
        var list = new SimpleRewardListConfig();
        list.initializeByMapField(counts);
        foreach (var (key, box) in boxes ?? [])
            list.addLuckyBox(key, box);
        return list;
    }

    /// <summary>A missing reward gives an empty list.</summary>
    public static SimpleRewardListConfig ToRewards(this ProtobufRewardListConfig? message) =>
        message?.convertToSimpleRewardListConfig() ?? [];

    /// <summary>Names a list: a list is displayed by its first entry, so that one gets the name.</summary>
    public static SimpleRewardListConfig Named(this SimpleRewardListConfig list, string name)
    {
        if (list.count > 0)
            list[0].rewardName = name;
        return list;
    }
}
