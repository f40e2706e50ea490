namespace Game.Social;

/// <summary>The manuals that a player can pass on, and the rewards of his invitations.</summary>
public sealed class CallConfigRoot : SimpleConfigRoot<CallConfig>
{
    /// <summary>Rewards by the number of players who have entered his code.</summary>
    public Dictionary<int, CallRewardConfig> setRewards { get; private set; } = [];

    /// <summary>Rewards for entering another player's code.</summary>
    public Dictionary<int, CallRewardConfig> getRewards { get; private set; } = [];

    /// <summary>The stage that invitees must reach for the team reward.</summary>
    public int setMaxStage { get; private set; }

    /// <summary>The number of invitees who must reach it; 0 for an event without a team reward.</summary>
    public int setMaxStageNum { get; private set; }

    public SimpleRewardListConfig setMaxStageReward { get; private set; } = [];

    public bool HasTeamReward => setMaxStageNum > 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        setRewards = parameters.objectDictValueByDict<CallRewardConfig>("setReward");
        getRewards = parameters.objectDictValueByDict<CallRewardConfig>("getReward");
        (setMaxStage, setMaxStageNum) = (parameters.intValue("setMaxStage"), parameters.intValue("setMaxStageNum"));
        setMaxStageReward = parameters.objectValue<SimpleRewardListConfig>("setMaxStageReward");
    }
}

/// <summary>A manual, which gives the player's card its theme.</summary>
public sealed class CallConfig : NSConfigObject
{
    /// <summary>One of <see cref="CallType"/>.</summary>
    public int type { get; private set; }

    public string? cname { get; private set; }

    public string? desc { get; private set; }

    public int iconId { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (type, iconId) = (parameters.intValue("type"), parameters.intValue("iconId"));
        (cname, desc) = (parameters.stringValue("cname", null), parameters.stringValue("desc", null));
    }
}

/// <summary>The types of manuals.</summary>
public static class CallType
{
    public const int fortune = 1, enterprise = 2, schoolWork = 3, wealth = 4, love = 5, look = 6, home = 7, funny = 8;
}

public sealed class CallRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
