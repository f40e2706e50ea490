namespace Game.Modes;

/// <summary>Lists what the mystery trials can give.</summary>
// TODO: mystery trials - its window
public sealed class TrialMysteryInfoWindow : WindowWithoutLayout;
