namespace Game.Battle;

/// <summary>
/// The books of one run. Its pool holds a copy of each book for every level that it can reach. A copy leaves the pool when it is
/// planned or offered, and returns unless it is picked; so a book's chance follows the levels that it has left.
/// </summary>
public sealed partial class ChapterBookIns : SimpleChapterBookIns
{
    /// <summary>The number of copies that are left of each book.</summary>
    private readonly OrderedDictionary<TechConfig, int> _techConfigs = [];

    /// <summary>The books that the player sees now.</summary>
    private List<TechConfig> _selectTechConfigs = [];

    /// <summary>Books that the player can get in exchange for one of his own.</summary>
    public List<TechConfig> exchangeTechConfigs { get; private set; } = [];

    /// <summary>Every copy that is left.</summary>
    private IEnumerable<TechConfig> Copies => _techConfigs.SelectMany(static left => Enumerable.Repeat(left.Key, left.Value));

    /// <summary>The copies of books that would have an effect if the player picked them now.</summary>
    private IEnumerable<TechConfig> WorkingCopies => Copies.Where(Works);

    public override void initBook(BookRuleStageObject stageObject)
    {
        base.initBook(stageObject);
        foreach (var group in Rules.bookList)
        {
            foreach (var id in group.list)
            {
                if (BookOf(id) is { } book)
                    book.quality = group.quality;
                else
                    Log.Error($"this.mainData.techDataRoot.getData notfound:{id}");
            }
        }
    }

    /// <summary>Whether books are offered after a wave. If so, draws the offer.</summary>
    /// <param name="stageIndex">Index of the wave that was won, from 0.</param>
    public bool checkBookOption(int stageIndex)
    {
        var due = false;
        while (currentBookIndex < Rules.bookStage.Count && Rules.bookStage[currentBookIndex] <= stageIndex + 1)
            due = Rules.bookStage[currentBookIndex++] == stageIndex + 1;
        if (due)
            reloadRandomTechConfigs();
        return due;
    }

    /// <summary>Draws the next offer: its planned books, and others that are no better than the best of these.</summary>
    public void reloadRandomTechConfigs()
    {
        var box = getTechConfigs();
        var quality = BookQuality.BestOf(box);
        ReplaceIdleBooks(box);
        reloadRandomBookPoolByQuality(box, quality);
    }

    public void reloadPrepareBooks()
    {
        if (selectBookPool.Count == 0 && !hasPrepareBook)
            reloadRandomTechConfigs();
    }

    public List<TechConfig> getSelectTechConfigs()
    {
        reloadPrepareBooks();
        return ShowOffer();
    }

    /// <summary>Called before a pick: returns all books that are shown, or were replaced, to the pool.</summary>
    public void prepareSelectTechConfig(TechConfig techConfig)
    {
        ReturnAll(originBookQualitys);
        ReturnAll(_selectTechConfigs);
    }

    public void selectTechConfig(TechConfig techConfig, int addLevel = 1) => removeTechConfig(techConfig, addLevel);

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        cacheData["bookMap"] = _techConfigs.ToDictionary(static left => $"{left.Key.id}", static left => (object?)left.Value);
        cacheData["specifyList"] = specifyTechConfigs.ConvertAll(static box => (object?)IdsOf(box));
        cacheData["exchangeBookList"] = IdsOf(exchangeTechConfigs);
    }

    public override void reloadByRecord(RecordData recordData)
    {
        base.reloadByRecord(recordData);
        var saved = recordData.cacheData.dictionaryValue("book");
        exchangeTechConfigs = BooksOf(saved.intListValue("exchangeBookList"));
        if (!saved.containsKey("bookMap") || !saved.containsKey("specifyList"))
        {
            specifyBookPool();
            return;
        }

        foreach (var (id, left) in saved.intDictValue("bookMap"))
        {
            if (BookOf(id) is { } book)
                _techConfigs.TryAdd(book, left);
        }

        specifyTechConfigs = saved.intListListValue("specifyList").ConvertAll(BooksOf);
    }

    private List<TechConfig> ShowOffer()
    {
        _selectTechConfigs = [.. selectBookPool.Take(maxBookCount)];
        return [.. _selectTechConfigs];
    }

    private List<TechConfig> getTechConfigs() => specifyTechConfigs.ElementAtOrDefault(currentBookRuleIndex++) ?? [];

    private bool Works(TechConfig book) => book.WorksFor(stageObject.battleObject);

    /// <summary>
    /// Replaces planned books that would have no effect by others of their quality. The plan was made before any pick, so it
    /// can't know them.
    /// </summary>
    private void ReplaceIdleBooks(List<TechConfig> box)
    {
        foreach (var idle in box.FindAll(book => !Works(book)))
        {
            box.Remove(idle);
            unselectTechConfig(idle);
            if (WorkingCopies.Where(book => book.quality == idle.quality && !box.Contains(book)).ToList().getRandomOne() is { } other)
                specifyBookToBox(box, other);
        }
    }

    private void reloadRandomBookPoolByQuality(List<TechConfig> list, int maxQuality)
    {
        if (maxQuality == BookQuality.Black)
            reloadRandomTechConfigsByQuality(list, maxBookCount, maxQuality, needSameQulity: true);
        if (list.Count < maxBookCount)
            reloadRandomTechConfigsByQuality(list, maxBookCount, maxQuality);
        selectBookPool = [.. list];
    }

    /// <summary>Fills the list and shuffles it. A book comes twice only when no other is left.</summary>
    private void reloadRandomTechConfigsByQuality(List<TechConfig> list, int count, int maxQuality, bool needSameQulity = false)
    {
        var copies = WorkingCopies
            .Where(book => !list.Contains(book) && (needSameQulity ? book.quality == maxQuality : book.quality <= maxQuality)).ToList();
        List<TechConfig> repeats = [];
        while (list.Count < count && (copies.getRandomOneByRemove() ?? repeats.getRandomOneByRemove()) is { } drawn)
        {
            list.Add(drawn);
            removeTechConfig(drawn);
            repeats.AddRange(Enumerable.Repeat(drawn, copies.RemoveAll(book => book == drawn)));
        }

        list.shuffle();
    }

    private void removeTechConfig(TechConfig techConfig, int addLevel = 1) =>
        _techConfigs[techConfig] = Math.Max(0, _techConfigs.GetValueOrDefault(techConfig) - addLevel);

    private void unselectTechConfig(TechConfig techConfig) => _techConfigs[techConfig] = _techConfigs.GetValueOrDefault(techConfig) + 1;

    private void ReturnAll(List<TechConfig> books)
    {
        books.ForEach(unselectTechConfig);
        books.Clear();
    }
}
