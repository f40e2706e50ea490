namespace Game.Events;

public sealed class KFQDConfigRoot : SimpleConfigRoot<KFQDConfig>;

/// <summary>An event of daily lots: how many are drawn a day, what they hold, and the rewards for their total.</summary>
public sealed partial class KFQDConfig : NSConfigObject
{
    [Read] public bool display { get; private set; } = true;

    [Read] public HDAppearanceConfig appearance { get; private set; } = null!;

    [Read] public string name { get; private set; } = "";

    [Read] public int order { get; private set; }

    [Read] public int open { get; private set; }

    /// <summary>On how many days a player may take part.</summary>
    [Read] public int maxDay { get; private set; }

    [Read] public int freeCountByDay { get; private set; }

    [Read] public int adsCountByDay { get; private set; }

    [Read("stage")] public Dictionary<int, KFQDStageConfig> stages { get; private set; } = [];

    [Read("reward")] public Dictionary<int, KFQDRewardConfig> rewards { get; private set; } = [];
}

/// <summary>
/// The reward for <see cref="CountRewardConfig.count"/> draws. A tea break adds <see cref="extraReward"/> with the chance <see cref="rate"/>.
/// </summary>
public sealed partial class KFQDStageConfig : CountRewardConfig
{
    [Read] public SimpleRewardListConfig extraReward { get; private set; } = [];

    [Read] public float rate { get; private set; }

    /// <summary>The number of tries that always fail before the chance applies.</summary>
    [Read] public int forceFailCount { get; private set; }

    [Read] public bool isSpecial { get; private set; }
}

/// <summary>One lot. Its gold, iron and honor are multiplied by the player's progress.</summary>
public sealed partial class KFQDRewardConfig : NSWeightObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    [Read] public bool hideBg { get; private set; }

    [Read] public bool canDouble { get; private set; }
}
