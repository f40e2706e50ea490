namespace Game.Events;

/// <summary>The race to the furthest stage.</summary>
// TODO: events
public sealed class RaceHDWindow(RaceHDData raceHDData) : WindowWithoutLayout
{
    public RaceHDData raceHDData { get; } = raceHDData;
}
