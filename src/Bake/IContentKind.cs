namespace Bake;

/// <summary>
/// One kind of content: figures, pictures, sounds. The build finds every kind by itself; a class in a folder of its own is all it takes.
/// </summary>
internal interface IContentKind
{
    /// <summary>Raise it when the same files shall become something else, so that everything of this kind is made again.</summary>
    int Version { get; }

    /// <summary>What there is to make, each with the name of its container: "figures/hero1".</summary>
    IEnumerable<string> Things(ContentFolder content);

    /// <summary>
    /// Makes one of them from the files that it reads through <paramref name="job"/>. It is made again when one of these has changed. Several run at once.
    /// </summary>
    void Make(string thing, BakeJob job);
}
