namespace Game.Events;

public enum RaceHDRankStatus
{
    Lock = 0,

    /// <summary>It is running.</summary>
    Normal = 1,

    /// <summary>It is over, and the reward waits.</summary>
    Close = 3,
    Claimed = 4,
}
