using Box = System.Collections.Generic.List<Game.Meta.TechConfig>;

namespace Game.Battle;

/// <summary>
/// The plan for all offers, made at the start of a run. Each offer has a box of planned books. The best of them sets the quality
/// of that offer.
/// </summary>
public sealed partial class ChapterBookIns
{
    /// <summary>A box for each offer of the run.</summary>
    public List<Box> specifyTechConfigs { get; private set; } = [];

    private List<ChapterBookSpecifyConfig> Guarantees => Rules.bookRuleConfig.specifies;

    private int BattleCount => stageObject.trialData.battleCount;

    public void prepareBook() => specifyBookPool();

    private void specifyBookPool()
    {
        reloadBook();
        specifyBookByQuality(BookQuality.Cheap, paralleling: false);
        specifyBookByQuality(BookQuality.Black);
        var withoutBlack = getSpecifyBoxes(BookQuality.Black, exclude: true);
        specifyBookByCount(BookQuality.Yellow, withoutBlack.Count, withoutBlack);
        AddToEach(withoutBlack, BookQuality.Yellow);
    }

    /// <summary>Fills the pool and empties the boxes. A sect's books count only when the player has unlocked them.</summary>
    private void reloadBook()
    {
        currentBookIndex = currentBookRuleIndex = currentBookPoolIndex = 0;
        _techConfigs.Clear();
        var hub = stageObject.mainData;
        foreach (var id in Rules.bookList.SelectMany(static group => group.list))
        {
            if (hub.getTechData(id) is { } tech && (hub.bookDataRoot.getData(id) is not { } book || hub.isUnlockSectBook(book)))
                _techConfigs[tech.config] = tech.maxLevel;
        }

        specifyTechConfigs = Rules.bookStage.ConvertAll(static _ => new Box());
    }

    /// <param name="paralleling">Each box that has got such a book gets a second one.</param>
    private void specifyBookByQuality(int bookQuality, bool paralleling = true)
    {
        var guarantee = Guarantees.Find(one => one.bookQuality == bookQuality);
        var left = specifyBookByCount(bookQuality, guarantee?.CountIn(BattleCount) ?? int.MaxValue);
        for (var i = 0; guarantee != null && i < left; i++)
            specifyBookByConfig(guarantee, i);
        if (paralleling)
            AddToEach(getSpecifyBoxes(bookQuality), bookQuality);
    }

    /// <summary>Places the books of this quality that are guaranteed by their id. These are never drawn at random.</summary>
    /// <param name="boxes">The boxes that may get one. Each box that does is removed from the list.</param>
    /// <returns>What is left of <paramref name="totalCount"/>.</returns>
    private int specifyBookByCount(int bookQuality, int totalCount, List<Box>? boxes = null)
    {
        foreach (var guarantee in Guarantees)
        {
            if (totalCount < 1 || getBookById(guarantee.bookId) is not { } book || book.quality != bookQuality)
                continue;

            var count = guarantee.CountIn(BattleCount);
            for (var i = 0; i < Math.Min(totalCount, count); i++)
            {
                if (boxes == null)
                    specifyBookByConfig(guarantee, i);
                else
                    specifyBookById(book.id, guarantee.randomPos, boxes);
            }

            _techConfigs[book] = 0;
            totalCount -= count;
        }

        return totalCount;
    }

    private void specifyBookById(int bookId, bool randomPos, List<Box> boxes)
    {
        if (boxes.Count > 0 && getBookById(bookId) is { } book)
            specifyBookToBox(randomPos ? boxes.getRandomOneByRemove()! : boxes.pop(0), book);
    }

    /// <param name="selectCount">How many books of this guarantee were placed before.</param>
    private void specifyBookByConfig(ChapterBookSpecifyConfig item, int selectCount)
    {
        if (getBookBox(getBookBoxes(item.randomPos, selectCount)) is not { } box)
            return;

        if ((item.bookQuality > 0 ? getRandomBookByQuality(item.bookQuality, box) : getBookById(item.bookId)) is { } book)
            specifyBookToBox(box, book);
    }

    private void AddToEach(List<Box> boxes, int bookQuality)
    {
        foreach (var box in boxes)
        {
            if (getRandomBookByQuality(bookQuality, box) is { } book)
                specifyBookToBox(box, book);
        }
    }

    private void specifyBookToBox(Box box, TechConfig techConfig)
    {
        box.Add(techConfig);
        removeTechConfig(techConfig);
    }

    private List<Box> getBookBoxes(bool randomPos, int selectCount)
    {
        var section = randomPos ? null : sectionObjs.ElementAtOrDefault(selectCount);
        var boxes = section == null ? specifyTechConfigs : specifyTechConfigs.Take(section.start..section.end);
        return [.. boxes.Where(box => box.Count < maxBookCount)];
    }

    private List<Box> getSpecifyBoxes(int bookQuality, bool exclude = false) =>
        specifyTechConfigs.FindAll(box => box.Count < maxBookCount && box.Exists(book => book.quality == bookQuality) != exclude);

    private static Box? getBookBox(List<Box> bookBoxes) =>
        bookBoxes.FindAll(static box => box.Count == 0).getRandomOne() ?? bookBoxes.getRandomOne();

    /// <summary>A random book that the box doesn't contain, of this quality or else of the next lower one that is left.</summary>
    private TechConfig? getRandomBookByQuality(int bookQuality, Box box) => bookQuality < BookQuality.Cheap
        ? null
        : Copies.Where(book => book.quality == bookQuality && !box.Contains(book)).ToList().getRandomOne()
            ?? getRandomBookByQuality(bookQuality - 1, box);

    private TechConfig? getBookById(int bookId) => BookOf(bookId) is { } book && _techConfigs.GetValueOrDefault(book) > 0 ? book : null;
}
