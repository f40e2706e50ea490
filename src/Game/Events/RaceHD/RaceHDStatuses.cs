namespace Game.Events;

/// <summary>Whether the player has unlocked a race. It never locks again.</summary>
public enum RaceHDStatus
{
    Lock = 0,
    Unlock = 1,
}

public enum RaceHDRankStatus
{
    /// <summary>A new run has begun, and the player has not joined it.</summary>
    Lock = 0,

    /// <summary>The run is going on.</summary>
    Normal = 1,

    /// <summary>The run is over, and its reward can be claimed.</summary>
    Close = 3,
    Claimed = 4,
}

public enum RaceHDRewardStageStatus
{
    Lock = 0,
    Unlock = 1,
    Claim = 2,
}
