namespace Game.Events;

// How far the board of an event is with showing what the player has won.

public static class BingoHDBingoNodeStatus
{
    public const int Prepare = 0, Stay = 1, Over = 2;
}

public static class ChestHDChestNodeStatus
{
    public const int Prepare = 0, Stay = 1, Over = 2;
}

public static class CircleHDCircleNodeStatus
{
    public const int Prepare = 0, Stay = 1, Over = 2;
}

public static class TreeHDChestNodeStatus
{
    public const int Prepare = 0, Stay = 1, Over = 2;
}
