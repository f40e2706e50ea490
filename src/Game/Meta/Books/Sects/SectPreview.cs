using TalentUI;

namespace Game.Meta;

/// <summary>The sects' page, and the purchase of a book.</summary>
public sealed class SectPreview : PlayerPreview
{
    private SectBookNode page = null!;

    public SectPreview() : base(SamplePlayer.Late)
    {
        Step("the sects", () =>
        {
            foreach (var book in Hub.SectBooks.Take(2))
                Hub.unlockBook(book.id);
            page = Show<SectBookNode>(SectBookNode.URL);
            page.reload(Main);
        });
        Step("the middle", () => page.list.ScrollToItem(2, atStart: true));
        Step("the end", () => page.list.ScrollToItem(4, atStart: true));
        Step("a book for sale", () =>
        {
            if (Hub.SectBooks.FirstOrDefault(static book => book.IsNextInSect) is { } next)
                PopupManager.Instance.ShowWindow(new SectBookUnlockWindow(next));
        });
    }
}
