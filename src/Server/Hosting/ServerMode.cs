using Engine;
using Game.Net;

namespace Server;

/// <summary>How this server was started. A feature gets it by naming it in its constructor.</summary>
/// <param name="HasConsole">Set by <c>./play --console</c>: its players are operators, and may send mails.</param>
/// <param name="Public">Set by <c>./serve --public</c>: the address of the TLS proxy through which other machines reach it.</param>
public sealed record ServerMode(bool HasConsole = false, ServerAddress? Public = null)
{
    /// <summary>The game's version. Players on other machines need the same: content updates don't reach them.</summary>
    public string Version { get; init; } = Device.AppVersion;
}
