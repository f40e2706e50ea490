namespace Game.Events;

// Whether the board of an event is showing what the player has won: not yet, now, or no longer.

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
