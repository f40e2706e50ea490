/*
 * Offers the reset count to each book and enlists those that unlock, without stopping at the
 * first.
 */
namespace Game.Meta;

partial class BookDataRoot
{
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
}
