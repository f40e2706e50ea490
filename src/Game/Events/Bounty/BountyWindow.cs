using Game.UI;

namespace Game.Events.Bounty;

/// <summary>The bounties of the day.</summary>
// TODO: events
public sealed class BountyWindow : WindowWithoutLayout;
