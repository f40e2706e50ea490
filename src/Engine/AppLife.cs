using Engine.Scenes;

namespace Engine;

/// <summary>
/// Raises events when the player leaves the game, comes back or closes it. Leaving means that the window is minimised or the
/// machine goes to sleep; working in another window beside it does not count.
/// </summary>
public static class AppLife
{
    private static bool closing;
    private static bool justReturned;

    /// <summary>
    /// Raised when the player closes the window. A listener saves what must be saved, sends its last messages and then calls
    /// <see cref="GameLoop.Quit"/>. Without listeners the program ends at once.
    /// </summary>
    public static event Action? CloseAsked;

    /// <summary>True while the game is minimised. No frames run then.</summary>
    public static bool IsAway { get; private set; }

    /// <summary>Returns when every component has saved its data; the window then stops the frames.</summary>
    public static void Leave()
    {
        if (IsAway || closing)
            return;

        IsAway = true;
        Passes.Tell(component => component.TellFocus(false));
        Passes.Tell(component => component.TellPause(true));
    }

    public static void Return()
    {
        if (!IsAway || closing)
            return;

        IsAway = false;
        justReturned = true;
        Passes.Tell(component => component.TellPause(false));
        Passes.Tell(component => component.TellFocus(true));
    }

    public static void Close()
    {
        if (closing)
            return;

        closing = true; // from here on the listener tells the components itself: twice would count play time twice
        if (CloseAsked == null)
            GameLoop.Quit();
        else
            Guard.Run(CloseAsked, "closing the window");
    }

    /// <summary>For a listener of <see cref="CloseAsked"/> that asks the player first. He can close the window again.</summary>
    public static void StayOpen() => closing = false;

    /// <summary>Takes the time of an absence out of a frame's length, so that the first frame afterwards is as long as any other.</summary>
    internal static double WithoutAbsence(double realSeconds)
    {
        if (!justReturned)
            return realSeconds;

        justReturned = false;
        return Math.Min(realSeconds, Time.FixedStep);
    }

    internal static void Reset()
    {
        IsAway = closing = justReturned = false;
        CloseAsked = null;
    }
}
