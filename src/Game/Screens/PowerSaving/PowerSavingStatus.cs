namespace Game.Screens;

public static class PowerSavingStatus
{
    /// <summary>Counts how long the player has touched nothing.</summary>
    public const int Normal = 1;
    /// <summary>The screen turns dark.</summary>
    public const int Prepare = 2;
    public const int Stay = 3;
    /// <summary>He is wiping the dark away.</summary>
    public const int StayOver = 4;
}
