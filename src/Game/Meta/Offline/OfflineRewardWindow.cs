namespace Game.Meta;

/// <summary>What the hero earned while the game was closed.</summary>
// TODO: offline rewards
public sealed class OfflineRewardWindow : WindowWithoutLayout;
