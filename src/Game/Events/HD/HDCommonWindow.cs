using Game.UI;

namespace Game.Events.HD;

/// <summary>An event.</summary>
// TODO: events
public sealed class HDCommonWindow(HDData hdData) : WindowWithoutLayout
{
    public HDData hdData { get; } = hdData;
}
