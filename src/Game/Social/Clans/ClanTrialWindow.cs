namespace Game.Social;

/// <summary>The entrance to the clan's boss.</summary>
// TODO: clan - its window, with a ClanTrialRewardNode for each reward
public sealed class ClanTrialWindow : WindowWithoutLayout;
