namespace Game.Events;

/// <summary>The size of a bingo board, and how many of its lines are marked.</summary>
public sealed partial class HDBingoMapConfig : NSConfigObject
{
    [Read] public int width { get; private set; }

    [Read] public int height { get; private set; }

    [Read] public int markCount { get; private set; }
}

/// <summary>A reward that is dealt onto every board.</summary>
public abstract partial class BingoRewardConfig : NSConfigObject
{
    [Read("rewardList")] public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>The number of slots on one board that have this reward.</summary>
    [Read] public int count { get; private set; }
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
