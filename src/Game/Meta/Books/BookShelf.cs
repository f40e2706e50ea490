namespace Game.Meta;

/// <summary>Which books the book page lists, and in which order.</summary>
public static class BookShelf
{
    public const int UnlockBookCountByStage = 1;
    public const int UnlockBookCountByReset = 2;

    /// <summary>Books to learn or upgrade, the next ones from stages, resets and sects, then those at their top level.</summary>
    public static List<BookData> Of(EducationData hub)
    {
        var unlocks = hub.unlockSystemDataRoot;
        var shown = hub.bookDataRoot.dataList.FindAll(static book => !book.hide);
        return
        [
            .. Owned(static status => status is BookStatus.Unlock or BookStatus.Gain),
            .. Coming(BookUnlockType.Stage).Take(UnlockBookCountByStage),
            .. Coming(BookUnlockType.Reset).Take(unlocks.resetUnlockData.isUnlock ? UnlockBookCountByReset : 0),
            .. hub.SectBooks.Where(book => book.IsLocked && unlocks.sectBookUnlockData.isUnlock)
                .DistinctBy(static book => book.config.sect),
            .. Owned(static status => status == BookStatus.MaxLevel),
        ];

        // The books from the start share one unlock order, so the price decides among them.
        IEnumerable<BookData> Owned(Func<BookStatus, bool> fits) =>
            shown.Where(book => fits(book.status)).OrderBy(static book => (book.unlockOrder, book.config.gainCost));

        IEnumerable<BookData> Coming(BookUnlockType type) =>
            shown.Where(book => book.IsLocked && book.config.unlock.type == type).OrderBy(static book => book.config.unlock.index);
    }
}
