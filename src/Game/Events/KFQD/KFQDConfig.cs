namespace Game.Events;

public sealed class KFQDConfigRoot : SimpleConfigRoot<KFQDConfig>;

/// <summary>An event of daily lots: how many are drawn a day, what they hold, and the rewards for their total.</summary>
public sealed class KFQDConfig : NSConfigObject
{
    public bool display { get; private set; }

    public HDAppearanceConfig appearance { get; private set; } = null!;

    public string name { get; private set; } = "";

    public int order { get; private set; }

    public int open { get; private set; }

    /// <summary>On how many days a player may take part.</summary>
    public int maxDay { get; private set; }

    public int freeCountByDay { get; private set; }

    public int adsCountByDay { get; private set; }

    public Dictionary<int, KFQDStageConfig> stages { get; private set; } = [];

    public Dictionary<int, KFQDRewardConfig> rewards { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (display, name) = (parameters.boolValue("display", true), parameters.stringValue("name", ""));
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        (order, open, maxDay) = (parameters.intValue("order"), parameters.intValue("open"), parameters.intValue("maxDay"));
        (freeCountByDay, adsCountByDay) = (parameters.intValue("freeCountByDay"), parameters.intValue("adsCountByDay"));
        stages = parameters.objectDictValueByDict<KFQDStageConfig>("stage");
        rewards = parameters.objectDictValueByDict<KFQDRewardConfig>("reward");
    }
}

/// <summary>
/// The reward for <see cref="CountRewardConfig.count"/> draws. A tea break adds <see cref="extraReward"/> with the chance <see cref="rate"/>.
/// </summary>
public sealed class KFQDStageConfig : CountRewardConfig
{
    public SimpleRewardListConfig extraReward { get; private set; } = [];

    public float rate { get; private set; }

    /// <summary>The number of tries that always fail before the chance applies.</summary>
    public int forceFailCount { get; private set; }

    public bool isSpecial { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (rate, forceFailCount) = (parameters.floatValue("rate"), parameters.intValue("forceFailCount"));
        isSpecial = parameters.boolValue("isSpecial");
        extraReward = parameters.objectValue<SimpleRewardListConfig>("extraReward");
    }
}

/// <summary>One lot. Its gold, iron and honor are multiplied by the player's progress.</summary>
public sealed class KFQDRewardConfig : NSWeightObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public bool hideBg { get; private set; }

    public bool canDouble { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
        (hideBg, canDouble) = (parameters.boolValue("hideBg"), parameters.boolValue("canDouble"));
    }
}
