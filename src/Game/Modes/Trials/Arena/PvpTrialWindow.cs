namespace Game.Modes;

/// <summary>The arena's entrance.</summary>
// TODO: arena - its window
public sealed class PvpTrialWindow(TrialDataRoot dataRoot) : WindowWithoutLayout
{
    public TrialDataRoot dataRoot { get; } = dataRoot;
}

/// <summary>Explains the arena's theme.</summary>
// TODO: arena - its window
public sealed class PvpInfoWindow(Action? callBack) : WindowWithoutLayout
{
    protected override void Answer() => callBack?.Invoke();
}
