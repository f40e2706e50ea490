namespace Game.Events;

/// <summary>The event with the chests.</summary>
// TODO: events
public sealed class ChestHDWindow(ChestHDData data) : WindowWithoutLayout
{
    public ChestHDData data { get; } = data;
}
