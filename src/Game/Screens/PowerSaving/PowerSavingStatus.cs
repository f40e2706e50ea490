namespace Game.Screens;

public static class PowerSavingStatus
{
    /// <summary>Off: counts the seconds without input.</summary>
    public const int Normal = 1;
    /// <summary>The screen turns dark.</summary>
    public const int Prepare = 2;
    public const int Stay = 3;
    /// <summary>The player is swiping to end the mode.</summary>
    public const int StayOver = 4;
}
