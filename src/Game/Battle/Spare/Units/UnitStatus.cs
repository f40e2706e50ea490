namespace Game.Battle;

/// <summary>Whether the player has unlocked something.</summary>
public static class UnitStatus
{
    public const int None = 0;
    public const int Lock = 1;
    public const int Unlocking = 2;
    public const int Unlock = 3;
}
