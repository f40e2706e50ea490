namespace Game.Battle;

/// <summary>The phases of the moon's animation.</summary>
public static class RoomSceneObject3MoonStatus
{
    public const int None = 0;

    /// <summary>The moon rises.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;
    public const int Appear = 3;
    public const int Disappear = 4;
    public const int Over = 5;
}
