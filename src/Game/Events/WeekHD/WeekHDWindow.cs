using Game.UI;

namespace Game.Events.WeekHD;

// TODO: windows - live events
public sealed class WeekHDWindow(WeekHDData? data) : WindowWithoutLayout
{
    public WeekHDData? data { get; } = data;
}
