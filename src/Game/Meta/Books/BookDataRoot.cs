namespace Game.Meta;

/// <summary>The player's books, and the order in which he got them.</summary>
public sealed class BookDataRoot : SimpleDataRoot<BookConfig, BookData, BookConfigRoot>
{
    // These two books have the same effect: with the first unlocked, the second is hidden.
    private const int OpeningBook = 8;
    private const int OpeningTwin = 56;

    /// <summary>The <see cref="BookData.unlockOrder"/> of the next unlocked book.</summary>
    public int maxUnlockOrder { get; private set; }

    public bool unlockBook(BookData book) => book.unlock() && Enlist(book);

    /// <returns>Whether any book was unlocked.</returns>
    public bool unlockByReset(int resetCount) => dataList.Count(book => book.unlockByReset(resetCount) && Enlist(book)) > 0;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["maxUnlockOrder"] = maxUnlockOrder;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        maxUnlockOrder = 0;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        maxUnlockOrder = parameters.intValue("maxUnlockOrder");
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (getData(OpeningBook) is { IsLocked: false })
            getData(OpeningTwin)?.hide = true;
    }

    private bool Enlist(BookData book)
    {
        book.unlockOrder = maxUnlockOrder++;
        return true;
    }
}
