using TalentUI;

namespace Game.Tests.Meta;

public sealed class SectPageTests : GameTest
{
    [Fact]
    public void Buying_a_book_opens_the_next_and_a_reset_returns_the_price()
    {
        EnterAs(SamplePlayer.Mid);
        EmptyTables.Load(SectDataHandler.Instance, """{"config":{"1":{"book":{"list":[75,83]}}}}""");
        Hub.resetAllSectBook(returnResource: false);
        Hub.costContribution(Hub.totalContribution);
        Hub.addResource(Resource.Contribution, 5);
        CacheManager.AddPackage("TalentUI");
        var page = SectBookNode.CreateInstance()!;
        UIRoot.Instance.AddChild(page);
        page.reload(Main);
        Assert.Single(page.FillSects());
        Frames(2);
        var shelf = ((SectBookSectNode)page.list.GetItem(0)!).bookList;
        var (first, second) = ((SectBookCellNode)shelf.GetItem(0)!, (SectBookCellNode)shelf.GetItem(1)!);
        Assert.Equal(("unlocked", "locked"), Pages());

        Tap(first);
        Tap(Open<SectBookUnlockWindow>().viewNode.btn);
        PlayUntil(() => Pages() == ("gained", "unlocked"));
        Assert.Equal(0, Hub.totalContribution);
        Assert.NotNull(Fight.hero.ins.getBookIns(75));

        Tap(page.resetBtn);
        Tap(Open<ResetBookWindow>().viewNode.btn);
        Assert.Equal(("unlocked", "locked"), Pages());
        Assert.Equal(5, Hub.totalContribution);
        Assert.Null(Fight.hero.ins.getBookIns(75));

        (string, string) Pages() => (first.status.SelectedPage, second.status.SelectedPage);
    }
}
