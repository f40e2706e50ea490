namespace Game.Events;

/// <summary>How the player did in one run of a race.</summary>
public sealed partial class RaceHDSelfData : UnitSimpleData<RaceHDConfig>
{
    [Saved("s")] public RaceHDRankStatus status { get; internal set; }

    /// <summary>The id of the server's group of racers; 0 while the player has none.</summary>
    [Saved] public long rankId { get; internal set; }

    [Saved("p")] public int period { get; internal set; }

    /// <summary>The score as last reported to the server: the best stage, counted from 1.</summary>
    [Saved] public int score { get; internal set; }

    /// <summary>Which of the race's definitions of robots fills up the group.</summary>
    [Saved] public int robot { get; internal set; }

    /// <summary>The player's place as of the server's last answer; 0 while none is known.</summary>
    [Saved] public int no { get; internal set; }

    /// <summary>
    /// The list of additional rewards that was shown while an ended run went on. 0 if an older version of the game has ended it, which had
    /// already counted a win, too.
    /// </summary>
    [Saved] public int weekReward { get; internal set; }

    public void copyFrom(RaceHDSelfData other) => (status, rankId, period, score, robot, no, weekReward) =
        (other.status, other.rankId, other.period, other.score, other.robot, other.no, other.weekReward);
}
