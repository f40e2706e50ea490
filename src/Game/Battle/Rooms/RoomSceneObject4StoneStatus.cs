namespace Game.Battle;

/// <summary>What a statue of the thunder gods is at.</summary>
public static class RoomSceneObject4StoneStatus
{
    public const int None = 0;

    /// <summary>It rises out of the ground.</summary>
    public const int Show = 1;

    public const int Stone = 2;

    /// <summary>It lives and fights.</summary>
    public const int Hyper = 3;

    public const int HyperFade = 4;

    /// <summary>It strikes once.</summary>
    public const int Atk = 5;

    public const int AtkFade = 6;
    public const int Fade = 7;
}
