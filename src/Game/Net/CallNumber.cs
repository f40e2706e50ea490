namespace Game.Net;

/// <summary>
/// Numbers for what a call changes. The game keeps the number until the server has answered, so that a call which is repeated, or arrives late,
/// counts once.
/// </summary>
public static class CallNumber
{
    private static long last;

    /// <returns>A number that this player has not used, also before the last start.</returns>
    public static long Next() => last = Math.Max(last + 1, Time.Clock.GetUtcNow().UtcTicks);
}
