namespace Game.Events;

/// <summary>How the player did in one run of a race.</summary>
public sealed class RaceHDSelfData : UnitSimpleData<RaceHDConfig>
{
    public RaceHDRankStatus status { get; internal set; }

    /// <summary>The id of the server's group of racers; 0 while the player has none.</summary>
    public long rankId { get; internal set; }

    public int period { get; internal set; }

    /// <summary>The score as last reported to the server: the best stage, counted from 1.</summary>
    public int score { get; internal set; }

    /// <summary>Which of the race's definitions of robots fills up the group.</summary>
    public int robot { get; internal set; }

    /// <summary>The player's place as of the server's last answer; 0 while none is known.</summary>
    public int no { get; internal set; }

    public void copyFrom(RaceHDSelfData other) =>
        (status, rankId, period, score, robot, no) = (other.status, other.rankId, other.period, other.score, other.robot, other.no);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("s", (int)status);
        cacheData.setLong("rankId", rankId);
        cacheData.setInt("p", period);
        cacheData.setInt("score", score);
        cacheData.setInt("robot", robot);
        cacheData.setInt("no", no);
        return cacheData;
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        (status, rankId, period) = ((RaceHDRankStatus)saved.intValue("s"), saved.longValue("rankId"), saved.intValue("p"));
        (score, robot, no) = (saved.intValue("score"), saved.intValue("robot"), saved.intValue("no"));
    }
}
