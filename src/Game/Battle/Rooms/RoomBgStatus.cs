namespace Game.Battle;

/// <summary>Kinds of background changes: to the next stage, up through many floors, or back down.</summary>
public static class RoomBgStatus
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int Stay = 2;
    public const int StayOver = 3;
    public const int Over = 4;
    public const int BreakthroughPrepare = 5;
    public const int BreakthroughStay = 6;
    public const int BreakthroughOver = 7;
    public const int ResetPrepare = 8;
    public const int Reset = 9;
    public const int ResetOver = 10;
}
