namespace Game.Modes;

/// <summary>A trial waits: go on, or leave it.</summary>
// TODO: trials - its window
public sealed class TrialPauseWindow : WindowWithoutLayout;
