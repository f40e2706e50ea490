namespace Game.Core;

/// <summary>The zero point of the game's times.</summary>
public static class DTC
{
    public static readonly DateTime UnixDateTime = DateTime.UnixEpoch;

    /// <summary>The same date and hour in the player's time zone.</summary>
    public static readonly DateTime LocalDateTime = new(1970, 1, 1, 0, 0, 0, DateTimeKind.Local);
}
