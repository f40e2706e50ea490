namespace Game.Events;

// TODO: windows - live events
public sealed class TrialHDWindow(TrialHDData? data) : WindowWithoutLayout
{
    public TrialHDData? data { get; } = data;
}
