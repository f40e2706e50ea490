namespace Game.Events;

/// <summary>What the player gets for his place in a race that has ended.</summary>
// TODO: events
public sealed class RaceHDRankGetRewardWindow(RaceHDData raceHDData) : WindowWithoutLayout
{
    public RaceHDData raceHDData { get; } = raceHDData;
}
