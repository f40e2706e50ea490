using System.Collections;

namespace Game.Samples;

/// <summary>A sample player's login, kept so that he can still answer others after he has left the game.</summary>
public readonly record struct SampleSession(string Id, string Token)
{
    public static SampleSession Current
    {
        get => new(HttpConfig.userId, HttpConfig.userToken);
        set => (HttpConfig.userId, HttpConfig.userToken) = value;
    }
}

/// <summary>Calls to the server as routines, for <see cref="SampleShare.GoOnline"/>. Each ends with its answer.</summary>
public static class SampleCalls
{
    public static IEnumerator Send<T>(T call, Action<T> send) where T : HttpRequest
    {
        send(call);
        while (call.status == HttpStatus.Send)
            yield return null;
    }

    /// <param name="call">A new object, so that the hub doesn't get the answer.</param>
    public static IEnumerator SendAs<T>(SampleSession sender, T call, Action<T> send) where T : HttpRequest => Send(call, _ =>
    {
        var own = SampleSession.Current;
        SampleSession.Current = sender;
        call.initialize();
        send(call);
        call.discard();
        SampleSession.Current = own;
    });
}
