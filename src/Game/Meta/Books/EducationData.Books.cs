namespace Game.State;

/// <summary>The player learns and upgrades books with Focus. A reset refunds what their levels have cost.</summary>
public partial class EducationData
{
    public event Action<BookData>? unlockBookAction;

    public event Action<BookData>? gainBookAction;

    public event Action<BookData>? ungainBookAction;

    public event Action<BookData>? upgradeBookAction;

    /// <summary>Raised with whether the player got the refund, and the refund.</summary>
    public event Action<bool, SimpleRewardListConfig>? resetBooksAction;

    public BookDataRoot bookDataRoot => BookDataHandler.Instance.dataRoot;

    /// <summary>Whether his Focus pays for all books, also those that he has yet to find. Nothing else costs any.</summary>
    public bool HasAllFocus => resourceCount(Resource.Focus) >= bookDataRoot.dataList.Sum(static book => book.CostOfRest);

    /// <summary>The Focus that the levels of all learned books have cost.</summary>
    private double FocusInBooks =>
        bookDataRoot?.dataList.Where(static book => book.IsLearned).Sum(static book => book.getCostToLevel()) ?? 0;

    /// <summary>Gives the player a book, already learned.</summary>
    public void unlockBook(int bookId)
    {
        if (bookDataRoot.getData(bookId) is not { } book || !bookDataRoot.unlockBook(book))
            return;

        unlockBookAction?.Invoke(book);
        saveBook();
        gainBook(book);
        statXXMJ();
    }

    public void gainBook(BookData book)
    {
        if (SaveIf(book.gain(), saveBook))
            gainBookAction?.Invoke(book);
    }

    public void ungainBook(BookData book)
    {
        if (SaveIf(book.ungain(), saveBook))
            ungainBookAction?.Invoke(book);
    }

    public void upgradeBook(BookData book, int level = 1)
    {
        if (!SaveIf(book.upgradeLevel(level), saveBook))
            return;

        upgradeBookAction?.Invoke(book);
        statSJMJ();
    }

    public void viewBook(BookData book) => SaveIf(book.view(), saveBook);

    public void setBookNewAnimePlayed(BookData book) => SaveIf(book.playNewAnime(), saveBook);

    /// <returns>Whether the hero should say the book's line now: only the first time.</returns>
    public bool triggerBookDialog(BookData book) => SaveIf(book.triggerDialog(), saveBook);

    public SimpleRewardListConfig getBookResetReward() => Refund((Resource.Focus, FocusInBooks));

    public void resetAllBooks(bool returnResource = false)
    {
        var refund = getBookResetReward();
        bookDataRoot.dataList.ForEach(static book => book.reset());
        if (returnResource)
        {
            claimReward(refund, RewardChannel.ResetBook);
            Redeem(refund); // he has seen it before he agreed
            statCZMJ();
        }

        resetBooksAction?.Invoke(returnResource, refund);
        saveBook();
    }

    public void statXXMJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.XXMJ);

    public void statSJMJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJMJ);

    public void statCZMJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.CZMJ);

    public void saveBook() => addCacheData("book");

    private static SimpleRewardListConfig Refund(params (int Resource, double Count)[] amounts) =>
    [
        .. amounts.Where(static amount => amount.Count > 0)
            .Select(static amount => new SimpleRewardConfig(SimpleRewardType.Resource, amount.Resource, amount.Count)),
    ];

    private bool IsNewBook(int id) => bookDataRoot?.getData(id) is { IsLocked: true };
}
