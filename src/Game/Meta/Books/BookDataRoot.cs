namespace Game.Meta;

/// <summary>The player's books.</summary>
public sealed class BookDataRoot : LearnableDataRoot<BookConfig, BookData, BookConfigRoot>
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

    /// <returns>Whether any book was unlocked.</returns>
    public bool unlockByReset(int resetCount)
    {
        var any = false;
        foreach (var book in dataList)
        {
            if (!book.unlockByReset(resetCount))
                continue;

            Enlist(book);
            any = true;
        }

        return any;
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (getData(OpeningBook) is { IsLocked: false })
            getData(OpeningTwin)?.hide = true;
    }
}
