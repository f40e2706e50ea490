/*
 * Checks which books a run offers, how a refresh changes an offer and what a pick takes from the
 * pool. Begin enters as a sample player, sets how many runs came before and prepares the books;
 * the tests then ask checkBookOption wave by wave and fetch an offer when it says yes. The order
 * matters, because an offer belongs to the wave last asked about.
 */
namespace Game.Tests.Battle;

/// <summary>
/// The offers of a run with books, on the iron trial's lists: after waves 1 to 3, one refresh for yellow and one for black.
/// </summary>
public sealed class ChapterBookInsTests : GameTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    public void Every_offer_has_three_different_books_and_black_ones_come_together(int runsBefore, int blackOffers)
    {
        var books = Begin(runsBefore);
        List<List<TechConfig>> offers = [];
        for (var wave = 0; wave < 5; wave++)
        {
            if (books.checkBookOption(wave))
                offers.Add(books.getSelectTechConfigs());
        }

        Assert.Equal([3, 3, 3], offers.Select(offer => offer.Distinct().Count()));
        // The black offers and those whose best book is yellow add up to three, so no offer mixes
        // black books with others.
        Assert.Equal(blackOffers, offers.Count(offer => offer.TrueForAll(book => book.quality == BookQuality.Black)));
        Assert.Equal(3 - blackOffers, offers.Count(offer => BookQuality.BestOf(offer) == BookQuality.Yellow));
    }

    [Fact]
    public void A_refresh_keeps_the_qualities_and_a_pick_costs_the_pool_one_copy_of_that_book()
    {
        var books = Begin(0);
        Assert.True(books.checkBookOption(2)); // the two offers that were passed over are lost
        Assert.False(books.checkBookOption(2));
        // Read after checkBookOption, when the three books on offer are already out of the pool.
        // That is why the expected count below gives the first offer back.
        var before = Left(books);
        var offer = books.getSelectTechConfigs();
        Assert.True(books.checkCanRefreshBook(offer));
        var second = books.getRefreshTechConfigs(offer);
        Assert.Equal(offer.Select(book => book.quality), second.Select(book => book.quality));
        // The refresh for this quality has been spent, so the second offer has to stand.
        Assert.False(books.checkCanRefreshBook(second));

        books.prepareSelectTechConfig(second[0]);
        books.selectTechConfig(second[0]);
        // The refresh returns the three books of the first offer, and of the second offer just the
        // picked one stays out.
        offer.ForEach(book => before[book.id]++);
        before[second[0].id]--;
        Assert.Equal(before, Left(books));
    }

    [Fact]
    public void A_swordsman_without_picks_is_offered_nothing_for_other_weapons_or_for_shots_that_he_lacks()
    {
        var books = Begin(1);
        // Offers are drawn at random, so a hundred runs are gathered, refreshed offers included,
        // to give a wrong book the chance to show up.
        HashSet<int> offered = [];
        for (var run = 0; run < 100; run++)
        {
            books.prepareBook();
            for (var wave = 0; books.checkBookOption(wave); wave++)
            {
                var offer = books.getSelectTechConfigs();
                offered.UnionWith(offer.Concat(books.getRefreshTechConfigs(offer)).Select(book => book.id));
            }
        }

        Assert.Empty(offered.Intersect([.. Enumerable.Range(119, 13), 177, 183, 186])); // stronger shots; fist, blade and stick
        // Guards against an empty result, with which the check above would pass for nothing.
        Assert.Contains(180, offered); // the sword's first skill
    }

    /// <summary>
    /// Reads the pool, as copies by book id, from the record that the books write for saving.
    /// </summary>
    private static Dictionary<int, int> Left(ChapterBookIns books)
    {
        var record = new RecordData();
        record.initialize();
        books.saveRecord(record);
        return record.cacheData.dictionaryValue("book").intDictValue("bookMap");
    }

    private ChapterBookIns Begin(int runsBefore)
    {
        EnterAs(SamplePlayer.Mid);
        var stage = (BookRuleStageObject)Fight.createStageObject(Hub.trial4Obj.currentChapterData!);
        // The count has to be raised before initBook and prepareBook, since the black offer
        // depends on it.
        for (var run = 0; run < runsBefore; run++)
            stage.trialData.addBattleCount();
        var books = new ChapterBookIns();
        books.initBook(stage);
        books.prepareBook();
        return books;
    }
}
