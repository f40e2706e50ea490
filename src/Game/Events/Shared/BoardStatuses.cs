namespace Game.Events;

// Whether the board of an event is showing what the player has won: not yet, now, or no longer.

public enum BingoHDBingoNodeStatus
{
    Prepare = 0, Stay = 1, Over = 2,
}

public enum ChestHDChestNodeStatus
{
    Prepare = 0, Stay = 1, Over = 2,
}

public enum CircleHDCircleNodeStatus
{
    Prepare = 0, Stay = 1, Over = 2,
}

public static class TreeHDChestNodeStatus
{
    public const int Prepare = 0, Stay = 1, Over = 2;
}
