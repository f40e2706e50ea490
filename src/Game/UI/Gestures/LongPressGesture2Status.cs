namespace Game.UI;

/// <summary>How far a press is.</summary>
public static class LongPressGesture2Status
{
    public const int Untouch = 1;

    /// <summary>It fills up.</summary>
    public const int Prepare = 2;

    /// <summary>It has triggered and does so again and again.</summary>
    public const int Stay = 3;

    /// <summary>The finger has left, and what was filled winds down.</summary>
    public const int StayOver = 4;
}
