namespace Game.Events;

/// <summary>How the player did in one week.</summary>
// TODO: events
public class RaceHDSelfData
{
    public RaceHDRankStatus status { get; internal set; }
}
