namespace Game.Events;

// TODO: windows - live events
public sealed class TDSHDWindow(TDSHDData? data) : WindowWithoutLayout
{
    public TDSHDData? data { get; } = data;
}
