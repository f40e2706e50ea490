namespace Game.Modes;

/// <summary>The player found a hidden trial.</summary>
// TODO: mystery trials - its window
public sealed class TrialMysteryWindow(TrialDataRoot dataRoot, Action callBack) : WindowWithoutLayout
{
    public TrialDataRoot dataRoot { get; } = dataRoot;

    protected override void Answer() => callBack();
}
