namespace Game.Meta;

/// <summary>The book page, its window, and the reset of the books.</summary>
public sealed class BookPreview : PlayerPreview
{
    public BookPreview() : base(SamplePlayer.Late)
    {
        Step("the book page", () =>
        {
            Main.uiNode.eduTab = EduTab.Training;
            Main.uiNode.trainingNode.tab.SelectedPage = "book";
        });
        Step("its end, with a book at its top", () =>
        {
            var page = Main.uiNode.trainingNode.bookNode;
            Hub.upgradeBook(page.bookDataList[0], 99);
            page.onView();
            page.vBookList.scrollToCenter(page.bookDataList.Count - 1, needAni: false);
        });
        Step("the reset", () => PopupManager.Instance.ShowWindow(new ResetBookWindow(Hub.getBookResetReward(), static () => { })));
        Step("the reset cools down", () => Hub.costEnergy(Energy.BookReset, 1));
        Step("the window", () =>
        {
            PopupManager.Instance.HideAllWindow();
            PopupManager.Instance.ShowWindow(new BookWindow());
        });
    }
}
