using Game.Net;

namespace Server;

/// <summary>One call, and who makes it.</summary>
/// <param name="Header">What the caller says of himself. It proves nothing: only <paramref name="Session"/> does.</param>
internal sealed record Call(BaseReq Header, Session? Session, DateTimeOffset Now)
{
    /// <summary>The player whose session this is.</summary>
    public string User => Session is { Replaced: false } session
        ? session.User
        : throw new Refusal(Session == null ? SessionStatus.LoginEnded : SessionStatus.PlaysElsewhere);

    /// <summary>For a call that waits: the server only stops when it has been answered.</summary>
    public CancellationToken ServerStops { get; init; }

    /// <summary>Refuses whoever has no session.</summary>
    public void CheckPlayer() => _ = User;

    /// <summary>The time as all messages tell it.</summary>
    public int Seconds => (int)Now.ToUnixTimeSeconds();
}
