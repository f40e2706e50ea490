namespace Server;

/// <summary>The folder for the server's files. A feature gets it by naming it in its constructor.</summary>
internal sealed record ServerFolder(string Path);
