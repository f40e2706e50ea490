using Engine.UI;

namespace Game.UI;

/// <summary>A window that nobody has drawn yet. Nobody could close it either, so it takes the usual answer as soon as it is open.</summary>
// TODO: windows - it goes when the last one has its layout
public abstract class WindowWithoutLayout : Window
{
    /// <summary>Tests look at an open window, and answer for the player.</summary>
    internal static bool StaysOpen { get; set; }

    public event Action? onShownEvent;

    internal void Close()
    {
        HideImmediately();
        Answer();
    }

    protected override void OnShown()
    {
        onShownEvent?.Invoke();
        if (!StaysOpen)
            Close();
    }

    /// <summary>What a player would do who wants to go on.</summary>
    protected virtual void Answer() { }
}
