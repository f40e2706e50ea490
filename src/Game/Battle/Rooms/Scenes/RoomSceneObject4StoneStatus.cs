namespace Game.Battle;

/// <summary>The phases of a thunder god's statue.</summary>
public static class RoomSceneObject4StoneStatus
{
    public const int None = 0;

    /// <summary>The statue rises out of the ground.</summary>
    public const int Show = 1;

    public const int Stone = 2;

    /// <summary>The statue is alive and fights.</summary>
    public const int Hyper = 3;

    public const int HyperFade = 4;

    /// <summary>The statue strikes once.</summary>
    public const int Atk = 5;

    public const int AtkFade = 6;
    public const int Fade = 7;
}
