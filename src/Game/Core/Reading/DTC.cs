namespace Game.Core;

/// <summary>Where the game's time begins.</summary>
public static class DTC
{
    public static readonly DateTime UnixDateTime = DateTime.UnixEpoch;

    /// <summary>The same date and hour on the player's own clock.</summary>
    public static readonly DateTime LocalDateTime = new(1970, 1, 1, 0, 0, 0, DateTimeKind.Local);
}
