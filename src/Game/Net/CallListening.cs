namespace Game.Net;

/// <summary>Lets a screen hear how a call ends, for as long as its scope lasts.</summary>
public static class CallListening
{
    /// <param name="call">None where the game runs without a server.</param>
    /// <param name="failed">Hears refusals, and that no answer came.</param>
    public static void HearCall<T>(this Scope scope, T? call, Action<T> answered, Action<T>? failed = null)
        where T : HttpRequest => scope.Listen(call, it =>
    {
        it.requestSuccEvent += _ => answered(it);
        it.requestFailEvent += _ => failed?.Invoke(it);
    });
}
