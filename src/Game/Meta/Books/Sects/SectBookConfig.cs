namespace Game.Meta;

/// <summary>The books of a sect. A book's place in the list decides its price and its stars.</summary>
public sealed partial class SectBookConfig(SectConfig sect) : NSConfigObject
{
    private const int MostStars = 6;

    public SectConfig sect { get; } = sect;

    /// <summary>The cover of all its books; <see cref="bgUrl"/> is the picture behind it.</summary>
    [Read] public string? bookUrl { get; private set; }

    [Read] public string? bgUrl { get; private set; }

    public List<BookConfig> bookList { get; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var books = BookDataHandler.Instance.configRoot;
        foreach (var bookId in parameters.intListValue("list") ?? [])
        {
            if (books.getConfig(bookId) is { } book)
                Append(book, books.unlockCostBySectBook);
            else
                Log.Error($"找不到id为{bookId}的秘籍");
        }
    }

    private void Append(BookConfig book, List<double> costs)
    {
        var place = bookList.Count;
        book.setUnlockType(BookUnlockType.Sect, place);
        book.sect = sect;
        book.prevSectBook = bookList.LastOrDefault();
        book.starLevel = Math.Min(place + 1, MostStars);
        book.unlockCost = costs.ElementAtOrDefault(Math.Min(place, costs.Count - 1));
        bookList.Add(book);
    }
}
