namespace Game.Modes;

/// <summary>The entrance of a chip trial.</summary>
// TODO: chip trials - its window, with a ChipTrialStageCellNode for each step of the ladder
public sealed class ChipTrialWindow(TrialDataRoot dataRoot) : WindowWithoutLayout
{
    public TrialDataRoot dataRoot { get; } = dataRoot;
}
