namespace Game.Battle;

/// <summary>What a scene of the room is at.</summary>
public static class RoomSceneNodeStatus
{
    public const int None = 0;

    /// <summary>It appears.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;

    /// <summary>The ability behind it does its work.</summary>
    public const int Change = 3;

    public const int ChangeStay = 4;
    public const int ChangeBack = 5;

    /// <summary>It fades away.</summary>
    public const int StayOver = 6;

    public const int Over = 7;
}
