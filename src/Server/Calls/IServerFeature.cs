namespace Server;

/// <summary>
/// A feature's side of the server. Every class with this interface is found and made when the server starts, and gets what its
/// constructor asks for: see <see cref="ServerParts"/>.
/// </summary>
internal interface IServerFeature
{
    void AddTo(CallBook calls);
}
