namespace Game.Net;

/// <summary>Subscribes a screen to the end of a call, for as long as its scope lasts.</summary>
public static class CallListening
{
    /// <param name="call">Null if the game runs without a server.</param>
    /// <param name="failed">Called for refusals, and if there was no answer.</param>
    public static void HearCall<T>(this Scope scope, T? call, Action<T> answered, Action<T>? failed = null)
        where T : HttpRequest => scope.Listen(call, it =>
    {
        it.requestSuccEvent += _ => answered(it);
        it.requestFailEvent += _ => failed?.Invoke(it);
    });
}
