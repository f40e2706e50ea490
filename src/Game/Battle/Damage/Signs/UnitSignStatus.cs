namespace Game.Battle;

public static class UnitSignStatus
{
    public const int None = 0;

    /// <summary>There are no signs to count.</summary>
    public const int Prepare = 1;

    /// <summary>The counter is shown, unless the unit hides its displays.</summary>
    public const int Stay = 2;
}
