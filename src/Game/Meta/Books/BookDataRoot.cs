namespace Game.Meta;

/// <summary>The player's books.</summary>
public sealed partial class BookDataRoot : LearnableDataRoot<BookConfig, BookData, BookConfigRoot>
{
    // These two books have the same effect: with the first unlocked, the second is hidden.
    private const int OpeningBook = 8;
    private const int OpeningTwin = 56;

    public bool unlockBook(BookData book)
    {
        if (!book.unlock())
            return false;

        Enlist(book);
        return true;
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (getData(OpeningBook) is { IsLocked: false })
            getData(OpeningTwin)?.hide = true;
    }
}
