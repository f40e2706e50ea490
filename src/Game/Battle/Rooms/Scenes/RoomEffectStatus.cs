namespace Game.Battle;

/// <summary>The phases of a short effect.</summary>
public static class RoomEffectStatus
{
    public const int None = 0;
    public const int Stay = 1;
    public const int Over = 2;
}
