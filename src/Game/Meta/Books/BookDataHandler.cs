namespace Game.Meta;

/// <summary>The books that the hero learns from.</summary>
public sealed class BookDataHandler : SimpleDataHandler<BookConfigRoot, BookDataRoot, BookDataHandler>
{
    public override string module => "book";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
