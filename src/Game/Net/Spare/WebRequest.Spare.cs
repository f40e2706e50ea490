/*
 * Fetches absolute http or https addresses; for others done gets null through the main thread's
 * queue, without an exception.
 */
namespace Game.Net;

partial class WebRequest
{
    public static void Get(string url, int seconds, Action<WebAnswer?> done)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
            Send(new HttpRequestMessage(HttpMethod.Get, address), seconds, done);
        else
            MainThread.Post(() => done(null));
    }
}
