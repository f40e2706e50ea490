namespace Game.Events;

/// <summary>All events that are open.</summary>
// TODO: events
public sealed class HDListWindow : WindowWithoutLayout;
