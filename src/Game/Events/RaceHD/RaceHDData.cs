namespace Game.Events;

/// <summary>A race, which begins anew every week.</summary>
// TODO: events
public class RaceHDData
{
    public RaceHDSelfData curr { get; } = new();

    public RaceHDSelfData prev { get; } = new();
}
