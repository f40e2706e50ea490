namespace Game.Battle;

public static class HeroChargeStatus
{
    public const int None = 0;

    /// <summary>The hero stands still; charging has not begun.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;

    /// <summary>The strike that uses the charge has begun.</summary>
    public const int PrepareOver = 3;

    public const int Over = 4;
}
