namespace Game.Events;

/// <summary>The bounties of the day.</summary>
// TODO: events
public sealed class BountyWindow : WindowWithoutLayout;
