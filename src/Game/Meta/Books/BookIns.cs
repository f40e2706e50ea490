namespace Game.Meta.Books;

/// <summary>A book that the hero has with him.</summary>
// TODO: books
public partial class BookIns
{
    public BookConfig config { get; set; } = null!;
}
