namespace Engine.UI;

/// <summary>Thresholds of touches, in units of the screen and seconds.</summary>
public static class UIInput
{
    /// <summary>A finger that moves this far scrolls.</summary>
    public static float ScrollDistance { get; set; }

    /// <summary>The same for a mouse, which moves less by accident.</summary>
    public static float MouseScrollDistance { get; set; }

    /// <summary>A finger that has moved further makes no click.</summary>
    public static float ClickDistance { get; set; }

    /// <summary>Two clicks within this time count as a double click.</summary>
    public static float DoubleClickSeconds { get; set; }

    /// <summary>If false, only the first finger counts. Screens follow one finger in either case.</summary>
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
