namespace Engine;

/// <summary>A mistake in a content file, with its file and line.</summary>
public sealed class ContentException(string file, int line, string mistake) : Exception($"{file}({line}): {mistake}")
{
    public string File { get; } = file;

    public int Line { get; } = line;

    public string Mistake { get; } = mistake;
}
