using Game.UI;

namespace Game.Meta.Rewards;

/// <summary>What the player gets for a new level.</summary>
// TODO: rewards
public sealed class LevelUpRewardWindow : WindowWithoutLayout;
