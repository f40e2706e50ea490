using Game.UI;

namespace Game.Events.RaceHD;

/// <summary>The race to the furthest stage.</summary>
// TODO: events
public sealed class RaceHDWindow(RaceHDData raceHDData) : WindowWithoutLayout
{
    public RaceHDData raceHDData { get; } = raceHDData;
}
