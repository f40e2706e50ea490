namespace Game.Social;

/// <summary>The manuals that a player can pass on, and the rewards of his invitations.</summary>
public sealed partial class CallConfigRoot : SimpleConfigRoot<CallConfig>
{
    /// <summary>Rewards by the number of players who have entered his code.</summary>
    [Read("setReward")] public Dictionary<int, CallRewardConfig> setRewards { get; private set; } = [];

    /// <summary>Rewards for entering another player's code.</summary>
    [Read("getReward")] public Dictionary<int, CallRewardConfig> getRewards { get; private set; } = [];

    /// <summary>The stage that invitees must reach for the team reward.</summary>
    [Read] public int setMaxStage { get; private set; }

    /// <summary>The number of invitees who must reach it; 0 for an event without a team reward.</summary>
    [Read] public int setMaxStageNum { get; private set; }

    [Read] public SimpleRewardListConfig setMaxStageReward { get; private set; } = [];

    public bool HasTeamReward => setMaxStageNum > 0;
}

/// <summary>A manual, which gives the player's card its theme.</summary>
public sealed partial class CallConfig : NSConfigObject
{
    /// <summary>One of <see cref="CallType"/>.</summary>
    [Read] public int type { get; private set; }

    [Read] public string? cname { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public int iconId { get; private set; }
}

/// <summary>The types of manuals.</summary>
public static class CallType
{
    public const int fortune = 1, enterprise = 2, schoolWork = 3, wealth = 4, love = 5, look = 6, home = 7, funny = 8;
}

public sealed partial class CallRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}
