namespace Game.UI;

/// <summary>Asks the player how he likes the game.</summary>
// TODO: windows - rating the game
public sealed class RateWindow : WindowWithoutLayout;
