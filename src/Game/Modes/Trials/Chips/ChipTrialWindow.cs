namespace Game.Modes;

// TODO: windows - trials
public sealed class ChipTrialWindow(TrialDataRoot dataRoot) : TrialWindow(dataRoot);
