namespace Game.Social;

/// <summary>What the player gets for his clan's trial.</summary>
// TODO: clan
public sealed class ClanTrialGetRewardWindow : WindowWithoutLayout;
