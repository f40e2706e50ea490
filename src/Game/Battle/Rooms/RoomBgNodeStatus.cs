namespace Game.Battle;

/// <summary>The hero's progress through a floor during a breakthrough.</summary>
public static class RoomBgNodeStatus
{
    public const int None = 0;

    /// <summary>The hero is below the floor.</summary>
    public const int Prepare = 1;

    /// <summary>The hero is inside the floor's ground.</summary>
    public const int Stay = 2;

    /// <summary>The hero has come out on top.</summary>
    public const int Over = 3;
}
