using TalentUI;

namespace Game.Meta;

/// <summary>The page of the sects, and the purchase of a book.</summary>
public sealed class SectPreview : PlayerPreview
{
    public SectPreview() : base(SamplePlayer.Late)
    {
        Step("the sects", () =>
        {
            foreach (var book in Hub.SectBooks.Take(2))
                Hub.unlockBook(book.id);
            Main.uiNode.eduTab = EduTab.Talent;
            Main.uiNode.showBooks();
        });
        Step("the middle", () => Page.list.ScrollToItem(2, atStart: true));
        Step("the end", () => Page.list.ScrollToItem(4, atStart: true));
        Step("a book for sale", () =>
        {
            if (Hub.SectBooks.FirstOrDefault(static book => book.IsNextInSect) is { } next)
                PopupManager.Instance.ShowWindow(new SectBookUnlockWindow(next));
        });
    }

    private SectBookNode Page => Main.uiNode.talentNode.bookNode;
}
