using System.Numerics;

namespace Engine.Window;

public enum InputKind
{
    TouchBegan,
    TouchMoved,
    TouchEnded,

    /// <summary>The system took the touch away: nothing was tapped.</summary>
    TouchCancelled,

    /// <summary>The mouse moved without a pressed button.</summary>
    Hover,

    /// <summary>The mouse left the window.</summary>
    HoverEnded,
    Wheel,
    KeyDown,
    KeyUp,

    /// <summary>Text that was typed, pasted or chosen in the system's input method.</summary>
    Text,

    /// <summary>Text that the input method still works on. It replaces the former one; empty text ends it.</summary>
    Composition,
}

/// <summary>Keys that a game and its text fields care about. All others arrive as text only.</summary>
public enum Key
{
    None, Escape, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, Space, A, C, D, V, X, Y, Z, F12,
}

[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>Control, or the command key where that is the custom.</summary>
    Control = 2,
    Alt = 4,
}

/// <summary>One thing the player did at the window.</summary>
public readonly record struct InputEvent(InputKind Kind)
{
    /// <summary>In logical pixels from the upper left corner, as screens count.</summary>
    public Vector2 Position { get; init; }

    /// <summary>Which finger; the left mouse button is touch 0.</summary>
    public int Touch { get; init; }

    /// <summary>The touch comes from a mouse, which is steadier than a finger.</summary>
    public bool IsMouse { get; init; }

    /// <summary>Notches of the wheel; positive y turns it away from the player.</summary>
    public Vector2 Wheel { get; init; }

    public Key Key { get; init; }

    public KeyModifiers Modifiers { get; init; }

    /// <summary>The key is held and repeats.</summary>
    public bool IsRepeat { get; init; }

    public string Text { get => field ?? ""; init; }

    /// <summary>Where the caret stands within a composition.</summary>
    public int Caret { get; init; }
}
