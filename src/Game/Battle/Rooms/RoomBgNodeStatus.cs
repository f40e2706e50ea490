namespace Game.Battle;

/// <summary>How far the hero has broken through a floor.</summary>
public static class RoomBgNodeStatus
{
    public const int None = 0;

    /// <summary>He is below it.</summary>
    public const int Prepare = 1;

    /// <summary>He is inside its ground.</summary>
    public const int Stay = 2;

    /// <summary>He came out on top.</summary>
    public const int Over = 3;
}
