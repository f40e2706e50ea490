using System.Net;

namespace Game.Net;

/// <summary>
/// The system's proxy, except for addresses of this machine: a proxy can't reach the local server, and must not see the player's token.
/// </summary>
public sealed class DirectLoopback : IWebProxy
{
    public ICredentials? Credentials
    {
        get => HttpClient.DefaultProxy.Credentials;
        set => HttpClient.DefaultProxy.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : HttpClient.DefaultProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
