namespace Game.Events;

/// <summary>Whether a player has come far enough for a race. He never loses it again.</summary>
public enum RaceHDStatus
{
    Lock = 0,
    Unlock = 1,
}

public enum RaceHDRankStatus
{
    /// <summary>A new run has begun, and he has not joined it.</summary>
    Lock = 0,

    /// <summary>It is running.</summary>
    Normal = 1,

    /// <summary>It is over, and the reward waits.</summary>
    Close = 3,
    Claimed = 4,
}

public enum RaceHDRewardStageStatus
{
    Lock = 0,
    Unlock = 1,
    Claim = 2,
}
