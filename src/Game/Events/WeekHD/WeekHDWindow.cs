namespace Game.Events;

// TODO: windows - live events
public sealed class WeekHDWindow(WeekHDData? data) : WindowWithoutLayout
{
    public WeekHDData? data { get; } = data;
}
