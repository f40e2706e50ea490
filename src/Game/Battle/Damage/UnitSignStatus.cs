namespace Game.Battle;

public static class UnitSignStatus
{
    public const int None = 0;

    /// <summary>Ready, but there is nothing to count.</summary>
    public const int Prepare = 1;

    /// <summary>Shows, unless the unit hides what is over its head.</summary>
    public const int Stay = 2;
}
