using Game.UI;

namespace Game.Events.HD;

/// <summary>All events that are open.</summary>
// TODO: events
public sealed class HDListWindow : WindowWithoutLayout;
