namespace Game.Modes;

/// <summary>Tells the player which weapon a trial forces on the hero.</summary>
// TODO: runs with choices - its window
public sealed class TrialEquipAlertWindow(TrialDataRoot dataRoot, Action callBack) : WindowWithoutLayout
{
    public TrialDataRoot dataRoot { get; } = dataRoot;

    protected override void Answer() => callBack();
}
