namespace Game.Battle;

public static class HeroChargeStatus
{
    public const int None = 0;

    /// <summary>He stands and gathers himself.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;

    /// <summary>The strike that spends it is under way.</summary>
    public const int PrepareOver = 3;

    public const int Over = 4;
}
