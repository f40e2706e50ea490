namespace Game.Meta;

/// <summary>Sample players have learned the cheapest of the books that are unlocked from the start, and the first ones of each sect.</summary>
public sealed class BookSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        var first = hub.bookDataRoot.dataList.Where(static book => book.status == BookStatus.Unlock);
        foreach (var book in first.OrderBy(static book => book.config.gainCost).Take(player.Between(mid: 2, late: 5)).ToList())
        {
            hub.gainBook(book);
            hub.upgradeBook(book, player.Between(mid: 1, late: 3));
        }

        foreach (var book in hub.sectDataRoot.dataList.SelectMany(sect => sect.book.bookList.Take(player.Between(mid: 1, late: 3))))
        {
            hub.costContribution(book.config.unlockCost);
            hub.unlockBook(book.id);
        }
    }
}
