using System.Numerics;

namespace Engine.Window;

public enum InputKind
{
    TouchBegan,
    TouchMoved,
    TouchEnded,

    /// <summary>The system ended the touch: it is no tap.</summary>
    TouchCancelled,

    /// <summary>The mouse moved without a pressed button.</summary>
    Hover,

    /// <summary>The mouse left the window.</summary>
    HoverEnded,
    Wheel,
    KeyDown,
    KeyUp,

    /// <summary>Text that was typed, pasted or confirmed in the system's input method.</summary>
    Text,

    /// <summary>Text that is still being composed in the input method. It replaces the previous one; empty text ends it.</summary>
    Composition,
}

/// <summary>Keys that the game and its text fields handle. All others arrive as text only.</summary>
public enum Key
{
    None, Escape, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, Space, A, C, D, V, X, Y, Z, F12,
}

[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>Control, or the command key on systems that use that.</summary>
    Control = 2,
    Alt = 4,
}

/// <summary>A single input event of the window.</summary>
public readonly record struct InputEvent(InputKind Kind)
{
    /// <summary>In logical pixels from the upper left corner, as screens count.</summary>
    public Vector2 Position { get; init; }

    /// <summary>Number of the finger; the left mouse button is touch 0.</summary>
    public int Touch { get; init; }

    /// <summary>Whether a mouse made the touch: it moves less than a finger between press and release.</summary>
    public bool IsMouse { get; init; }

    /// <summary>Notches of the wheel; positive y turns it away from the player.</summary>
    public Vector2 Wheel { get; init; }

    public Key Key { get; init; }

    public KeyModifiers Modifiers { get; init; }

    /// <summary>Whether the event comes from a key that is held down.</summary>
    public bool IsRepeat { get; init; }

    public string Text { get => field ?? ""; init; }

    /// <summary>Position of the caret within a composition.</summary>
    public int Caret { get; init; }
}
