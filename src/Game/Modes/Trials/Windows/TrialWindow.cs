namespace Game.Modes;

/// <summary>Where the player enters a trial.</summary>
// TODO: windows - trials
public class TrialWindow(TrialDataRoot dataRoot) : WindowWithoutLayout
{
    public TrialDataRoot dataRoot { get; } = dataRoot;

    public static TrialWindow GetTrialWindowByDataRoot(TrialDataRoot dataRoot) => new(dataRoot);
}
