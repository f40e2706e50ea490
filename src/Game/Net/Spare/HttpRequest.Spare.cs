/*
 * Gives 0 while there is no current call.
 */
namespace Game.Net;

partial class HttpRequest
{
    public int curRetryCount => current?.Repeats ?? 0;
}
