namespace Bake;

/// <summary>
/// A kind of content: figures, pictures, sounds. The build finds every class of this kind by itself.
/// </summary>
internal interface IContentKind
{
    /// <summary>The source files that make it, see <see cref="ContentFolder.Code"/>. When one has changed, everything of this kind is made again.</summary>
    string[] Code { get; }

    /// <summary>The names of all containers of this kind: "figures/hero1".</summary>
    IEnumerable<string> Things(ContentFolder content);

    /// <summary>
    /// Makes one container from the files that it reads through <paramref name="job"/>. It is called again when one of these has changed. Several
    /// calls run at the same time.
    /// </summary>
    void Make(string thing, BakeJob job);
}
