namespace Game.UI;

/// <summary>The phases of a press.</summary>
public static class LongPressGesture2Status
{
    public const int Untouch = 1;

    /// <summary>Filling up.</summary>
    public const int Prepare = 2;

    /// <summary>Triggered, and repeating.</summary>
    public const int Stay = 3;

    /// <summary>The finger has left, and the charge empties.</summary>
    public const int StayOver = 4;
}
