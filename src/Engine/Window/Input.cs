using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Window;

public enum TouchPhase
{
    Began,
    Moved,
    Resting,
    Ended,
}

/// <summary>A finger on the screen, or the pressed left mouse button, which is touch 0.</summary>
/// <param name="Position">In logical pixels from the upper left corner.</param>
public readonly record struct TouchPoint(int Id, TouchPhase Phase, Vector2 Position);

/// <summary>The player's input, frame by frame. Captures and tests act through it as well.</summary>
public static class Input
{
    private static readonly List<InputEvent> Waiting = [];
    private static readonly List<InputEvent> Now = [];
    private static readonly List<TouchPoint> Down = [];
    private static double lastAct;

    /// <summary>If false, only the first finger counts.</summary>
    public static bool MultiTouch { get; set; } = true;

    /// <summary>All input since the last frame, in order.</summary>
    public static ReadOnlySpan<InputEvent> Events => CollectionsMarshal.AsSpan(Now);

    /// <summary>All touches, including those that ended in this frame.</summary>
    public static IReadOnlyList<TouchPoint> Touches => Down;

    /// <summary>Real seconds since the player last did something. A mouse that only moves doesn't count.</summary>
    public static double IdleSeconds => Time.SinceStart - lastAct;

    /// <summary>Whether the back key was pressed in this frame.</summary>
    public static bool BackPressed { get; private set; }

    /// <summary>
    /// The position of the text caret, in logical pixels from the upper left corner; null without a text field in use. Text only arrives
    /// while it is set, and the system's input method opens beside it.
    /// </summary>
    public static Rect? TextArea { get; set; }

    /// <summary>Adds an input event. It counts from the next frame on.</summary>
    public static void Add(in InputEvent happened) => Waiting.Add(happened);

    internal static void BeginFrame()
    {
        Now.Clear();
        BackPressed = false;
        for (var i = Down.Count - 1; i >= 0; i--)
        {
            if (Down[i].Phase == TouchPhase.Ended)
                Down.RemoveAt(i);
            else
                Down[i] = Down[i] with { Phase = TouchPhase.Resting };
        }

        var taken = 0;
        foreach (ref readonly var happened in CollectionsMarshal.AsSpan(Waiting))
        {
            if (EndsWhatJustBegan(happened))
                break; // the rest waits for the next frame, or who looks at the touches would miss a quick tap

            taken++;
            if (happened.Kind <= InputKind.TouchCancelled && !FollowTouch(happened))
                continue;

            if (happened.Kind is not (InputKind.Hover or InputKind.HoverEnded))
                lastAct = Time.SinceStart;
            BackPressed |= happened is { Kind: InputKind.KeyDown, Key: Key.Escape, IsRepeat: false };
            Now.Add(happened);
        }

        Waiting.RemoveRange(0, taken);
    }

    internal static void Reset()
    {
        Waiting.Clear();
        Now.Clear();
        Down.Clear();
        MultiTouch = true;
        BackPressed = false;
        lastAct = 0;
        TextArea = null;
    }

    private static bool EndsWhatJustBegan(in InputEvent happened)
    {
        if (happened.Kind is not (InputKind.TouchEnded or InputKind.TouchCancelled))
            return false;

        foreach (var touch in Down)
        {
            if (touch.Id == happened.Touch && touch.Phase == TouchPhase.Began)
                return true;
        }

        return false;
    }

    /// <summary>Updates the list of touches. False for a touch that is ignored.</summary>
    private static bool FollowTouch(in InputEvent happened)
    {
        var id = happened.Touch;
        var at = Down.FindIndex(touch => touch.Id == id && touch.Phase != TouchPhase.Ended);
        if (happened.Kind == InputKind.TouchBegan)
        {
            if (at >= 0 || !MultiTouch && Down.Exists(touch => touch.Phase != TouchPhase.Ended))
                return false;

            Down.Add(new TouchPoint(id, TouchPhase.Began, happened.Position));
            return true;
        }

        if (at < 0)
            return false;

        var phase = happened.Kind != InputKind.TouchMoved ? TouchPhase.Ended
            : Down[at].Phase == TouchPhase.Began ? TouchPhase.Began
            : TouchPhase.Moved;
        Down[at] = new TouchPoint(id, phase, happened.Position);
        return true;
    }
}
