namespace Game.Meta;

/// <summary>Loads and holds the books.</summary>
public sealed class BookDataHandler : SimpleDataHandler<BookConfigRoot, BookDataRoot, BookDataHandler>
{
    public override string module => "book";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
