namespace Game.Meta;

/// <summary>Which books the book page lists, and in which order.</summary>
public static class BookShelf
{
    public const int UnlockBookCountByStage = 1;
    public const int UnlockBookCountByReset = 2;

    /// <summary>Those that can grow, then the next ones to be had from stages, resets and sects, then those at their top.</summary>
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

        // The first books share one unlock order; the cheap ones lead.
        IEnumerable<BookData> Owned(Func<int, bool> fits) =>
            shown.Where(book => fits(book.status)).OrderBy(static book => (book.unlockOrder, book.config.gainCost));

        IEnumerable<BookData> Coming(int type) =>
            shown.Where(book => book.IsLocked && book.config.unlock.type == type).OrderBy(static book => book.config.unlock.index);
    }
}
