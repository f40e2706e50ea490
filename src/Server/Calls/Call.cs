using Game.Net;

namespace Server;

/// <summary>A call and its sender.</summary>
/// <param name="Header">The sender's own claims. Only <paramref name="Session"/> proves who he is.</param>
internal sealed record Call(BaseReq Header, Session? Session, DateTimeOffset Now)
{
    /// <summary>The player of the session. Throws a refusal without a valid one.</summary>
    public string User => Session is { Replaced: false } session
        ? session.User
        : throw new Refusal(Session == null ? SessionStatus.LoginEnded : SessionStatus.PlaysElsewhere);

    /// <summary>Cancelled when the server stops, which waits for all calls to be answered.</summary>
    public CancellationToken ServerStops { get; init; }

    /// <summary>Refuses a call without a valid session.</summary>
    public void CheckPlayer() => _ = User;

    /// <summary>The time in Unix seconds, as in all messages.</summary>
    public int Seconds => (int)Now.ToUnixTimeSeconds();
}
