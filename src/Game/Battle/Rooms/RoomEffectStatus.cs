namespace Game.Battle;

/// <summary>What a short effect of a scene is at.</summary>
public static class RoomEffectStatus
{
    public const int None = 0;
    public const int Stay = 1;
    public const int Over = 2;
}
