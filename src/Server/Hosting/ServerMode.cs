namespace Server;

/// <summary>How this server was started. A feature names it in its constructor.</summary>
/// <param name="HasConsole">By <c>./play --console</c>: its players are operators, and may send mails.</param>
public sealed record ServerMode(bool HasConsole = false);
