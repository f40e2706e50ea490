namespace Engine.UI;

/// <summary>Distances and times by which touches are understood, in units of the screen.</summary>
public static class UIInput
{
    /// <summary>A finger that goes this far scrolls.</summary>
    public static float ScrollDistance { get; set; }

    /// <summary>The same for a mouse, which is steadier.</summary>
    public static float MouseScrollDistance { get; set; }

    /// <summary>A finger that went further has not clicked.</summary>
    public static float ClickDistance { get; set; }

    /// <summary>Two clicks within this time count as a double click.</summary>
    public static float DoubleClickSeconds { get; set; }

    /// <summary>Off: only the first finger counts. Screens follow one finger either way.</summary>
    public static bool MultiTouch
    {
        get => Engine.Window.Input.MultiTouch;
        set => Engine.Window.Input.MultiTouch = value;
    }

    static UIInput() => Reset();

    internal static void Reset()
    {
        ScrollDistance = 24;
        MouseScrollDistance = 8;
        ClickDistance = 40;
        DoubleClickSeconds = 0.35f;
    }
}
