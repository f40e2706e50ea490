namespace Game.Battle;

/// <summary>Applies the player's books to the hero, also those that are learned or taken away during the battle.</summary>
public partial class Hero
{
    private void startBook()
    {
        mainData.bookDataRoot?.dataList.ForEach(OnBookGained);
        mainData.gainBookAction += OnBookGained;
        mainData.ungainBookAction += OnBookLost;
    }

    private void stopBook()
    {
        mainData.gainBookAction -= OnBookGained;
        mainData.ungainBookAction -= OnBookLost;
        ins.clearBook();
    }

    private void OnBookGained(BookData book)
    {
        if (!book.IsLocked)
            ins.addBook(book, isTrial: false);
    }

    private void OnBookLost(BookData book)
    {
        if (!book.IsLearned)
            ins.removeBook(book);
    }
}
