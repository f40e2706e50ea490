namespace Game.Tests.Meta;

public sealed class BookTests : GameTest
{
    private const int Spark = 75;

    private static double Focus => Hub.resourceShowCount(Resource.Focus);

    [Fact]
    public void A_book_is_learned_raised_and_reset_by_taps()
    {
        EnterAs(SamplePlayer.Late);
        Hub.resetAllBooks();
        Main.uiNode.eduTab = EduTab.Training;
        Main.uiNode.trainingNode.tab.SelectedPage = "book";
        var page = Main.uiNode.trainingNode.bookNode;
        var book = Hub.bookDataRoot.getData(Spark)!;
        page.vBookList.scrollToCenter(page.bookDataList.IndexOf(book), needAni: false);
        Hub.costResource(Resource.Focus, Focus - 11);
        Play(1);

        for (var i = 0; i < 4; i++) // 5 to learn, 2 and 3 for two levels, and 4 that he lacks
            Tap(page.Cell(page.bookDataList.IndexOf(book))!.bookUpgradeBtn);
        Assert.Equal((3, 4, 1), (book.level, book.finalCount, Focus));
        Assert.NotNull(Fight.hero.skillManager.getSkillByTag("BookSkill75"));

        Tap(page.resetBookBtn);
        Tap(Open<ResetBookWindow>().viewNode.btn);
        Assert.Equal((BookStatus.Gain, 1, 6), (book.status, book.level, Focus));
        Assert.Equal(0, Hub.energyBasicData(Energy.BookReset)!.currentShowCount);
    }

    [Fact]
    public void A_book_with_a_single_level_is_complete_when_it_is_learned()
    {
        var hub = SamplePlayer.New.LoadHub();
        var book = hub.bookDataRoot.dataList.First(static book => book.upgradeData.maxLevel == 1);
        hub.unlockBook(book.id);
        Assert.Equal(BookStatus.MaxLevel, book.status);
        hub.resetAllBooks();
        Assert.Equal(BookStatus.MaxLevel, book.status);
    }

    [Fact]
    public void A_run_with_techs_counts_only_their_additions()
    {
        EnterAs(SamplePlayer.Mid);
        var book = Hub.bookDataRoot.getData(Spark)!;
        Hub.gainBook(book);
        Fight.trialStartEvent!.Invoke();
        Assert.False(Fight.hero.ins.getBookIns(Spark)!.existSkill);

        Fight.hero.ins.getBookIns(Spark)!.addSkill(isTrial: true);
        book.setValueAddition("count", "a", 1.9);
        book.setValueAddition("count", "b", 2);
        Assert.Equal(3, book.finalCount);

        book.removeValueAddition("count", "b");
        Fight.trialStopEvent!.Invoke();
        Assert.Equal((false, 3), (book.isTrial, book.finalCount));
    }

    [Fact]
    public void The_saved_form_brings_a_book_back()
    {
        var hub = SamplePlayer.New.LoadHub();
        var book = hub.bookDataRoot.getData(Spark)!;
        hub.gainBook(book);
        hub.upgradeBook(book, 99);
        book.triggerDialog();

        var loaded = new BookData();
        loaded.reloadByData(book.toCacheData(), book.config);
        Assert.Equal((Spark, BookStatus.MaxLevel, 10, true), (loaded.id, loaded.status, loaded.level, loaded.hadTriggerDialog));
    }

    [Fact]
    public void Every_book_has_a_skill_and_fills_all_gaps_of_its_descriptions()
    {
        foreach (var book in SamplePlayer.New.LoadHub().bookDataRoot.dataList)
        {
            Assert.NotNull(typeof(BookSkill).Assembly.GetType($"Game.Battle.BookSkill{book.id}"));
            foreach (var text in new[] { book.unlockActualDesc, book.actualDesc, book.maxLevelActualDesc })
                Assert.DoesNotMatch(@"\[(?!/?color)\w+\]", text);
        }
    }

    [Fact]
    public void A_sect_chains_and_prices_its_books_and_takes_them_back()
    {
        var hub = SamplePlayer.New.LoadHub();
        EmptyTables.Load(BookDataHandler.Instance, """
            {"unlockCostBySectBook":[100,200],"config":{"5":{"upgrade":{"effect":{"cost":{"base":7}}}},"6":{},"7":{}}}
            """);
        EmptyTables.Load(SectDataHandler.Instance, """{"config":{"1":{"book":{"list":[5,99,6,7]}}}}""");
        ExpectError("找不到id为99的秘籍");
        var books = hub.SectBooks.ToList();
        Assert.Equal([(100, 1), (200, 2), (200, 3)], books.Select(static book => ((int)book.config.unlockCost, book.config.starLevel)));

        hub.unlockBook(5);
        hub.upgradeBook(books[0], 2);
        Assert.Equal([false, true, false], books.Select(static book => book.IsNextInSect));

        hub.resetAllSectBook(returnResource: true);
        Assert.Equal((14, 100), (hub.resourceShowCount(Resource.Focus), hub.resourceShowCount(Resource.Contribution)));
        Assert.Equal((BookStatus.Lock, 1), (books[0].status, books[0].level));
    }
}
