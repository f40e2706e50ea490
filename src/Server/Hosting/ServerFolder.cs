namespace Server;

/// <summary>Where this server keeps its files. A feature names it in its constructor.</summary>
internal sealed record ServerFolder(string Path);
