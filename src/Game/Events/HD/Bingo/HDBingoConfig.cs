namespace Game.Events;

/// <summary>The size of a bingo board, and how many of its lines are marked.</summary>
public sealed class HDBingoMapConfig : NSConfigObject
{
    public int width { get; private set; }

    public int height { get; private set; }

    public int markCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (width, height, markCount) = (parameters.intValue("width"), parameters.intValue("height"), parameters.intValue("markCount"));
}

/// <summary>A reward that is dealt onto every board.</summary>
public abstract class BingoRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>The number of slots on one board that have this reward.</summary>
    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (reward, count) = (parameters.objectValue<SimpleRewardListConfig>("rewardList"), parameters.intValue("count"));
    }
}

/// <summary>The reward of a cell.</summary>
public sealed class HDBingoCommonRewardConfig : BingoRewardConfig;

/// <summary>The reward of a line.</summary>
public sealed class HDBingoExtraRewardConfig : BingoRewardConfig;

partial class HDContentConfig
{
    /// <summary>0 by 0 for a content without a board.</summary>
    public HDBingoMapConfig bingoMap { get; internal set; } = new();

    public Dictionary<int, HDBingoCommonRewardConfig> bingoCommonReward { get; internal set; } = [];

    public Dictionary<int, HDBingoExtraRewardConfig> bingoExtraReward { get; internal set; } = [];
}
