namespace Game.Social;

/// <summary>What the player gets for his place in a ranking that has ended.</summary>
// TODO: ranks
public sealed class RankGetRewardWindow : WindowWithoutLayout;
