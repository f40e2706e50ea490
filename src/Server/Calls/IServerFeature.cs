namespace Server;

/// <summary>
/// A feature's part of the server. Every class with this interface is created when the server starts, with the parts that its
/// constructor asks for: see <see cref="ServerParts"/>.
/// </summary>
internal interface IServerFeature
{
    void AddTo(CallBook calls);
}
