namespace Game.Battle;

/// <summary>How far a run has come with its books, and what is on offer now. <see cref="ChapterBookIns"/> draws the offers.</summary>
public abstract class SimpleChapterBookIns : NSConfigObject
{
    public int maxBookCount => 3;

    public BookRuleStageObject stageObject { get; private set; } = null!;

    public List<ChapterBookSectionObject> sectionObjs { get; private set; } = [];

    /// <summary>The next entry of <see cref="TrialBookSelectConfig.bookStage"/> to be reached.</summary>
    public int currentBookIndex { get; protected set; }

    /// <summary>Index of the next planned offer.</summary>
    public int currentBookRuleIndex { get; protected set; }

    public int currentBookPoolIndex { get; protected set; }

    /// <summary>The skip offer was taken, so no offer is made on demand any more.</summary>
    public bool hasPrepareBook { get; private set; }

    /// <summary>The current or last offer.</summary>
    public List<TechConfig> selectBookPool { get; protected set; } = [];

    public List<TechConfig> skipBookPool { get; protected set; } = [];

    /// <summary>Number of refreshes used in this run, by the best quality of the offer.</summary>
    public Dictionary<int, int> refresh { get; private set; } = [];

    /// <summary>The books' part of the run's record.</summary>
    protected Dictionary<string, object?> cacheData { get; } = [];

    protected TrialBookSelectConfig Rules => stageObject.bookSelect;

    public virtual void initBook(BookRuleStageObject stageObject)
    {
        this.stageObject = stageObject;
        var ends = Rules.bookRuleConfig.sections;
        sectionObjs = [.. ends.Select((end, index) => new ChapterBookSectionObject(index == 0 ? 0 : ends[index - 1], end))];
    }

    public bool checkCanTriggerBook(bool isUnlock) => isUnlock && !hasPrepareBook;

    public void claimPrepareBook() => hasPrepareBook = true;

    public virtual void reloadByRecord(RecordData recordData)
    {
        var saved = recordData.cacheData.dictionaryValue("book");
        hasPrepareBook = saved.boolValue("hasPrepareBook");
        currentBookIndex = saved.intValue("currentBookIndex");
        currentBookPoolIndex = saved.intValue("currentBookPoolIndex");
        currentBookRuleIndex = saved.intValue("currentBookRuleIndex");
        refresh = saved.intDictValue("refresh");
        selectBookPool = BooksOf(saved.intListValue("selectBookList"));
        skipBookPool = BooksOf(saved.intListValue("skipBookList"));
    }

    public virtual void saveRecord(RecordData recordData)
    {
        cacheData["hasPrepareBook"] = hasPrepareBook;
        cacheData["currentBookIndex"] = currentBookIndex;
        cacheData["currentBookPoolIndex"] = currentBookPoolIndex;
        cacheData["currentBookRuleIndex"] = currentBookRuleIndex;
        cacheData["refresh"] = refresh.ToDictionary(static used => $"{used.Key}", static used => (object?)used.Value);
        cacheData["selectBookList"] = IdsOf(selectBookPool);
        cacheData["skipBookList"] = IdsOf(skipBookPool);
        recordData.cacheData["book"] = cacheData;
    }

    protected static List<object?> IdsOf(List<TechConfig> books) => [.. books.Select(static book => (object?)book.id)];

    protected TechConfig? BookOf(int id) => stageObject.mainData.getTechData(id)?.config;

    protected List<TechConfig> BooksOf(List<int> ids) => [.. ids.Select(BookOf).OfType<TechConfig>()];
}

/// <summary>The offers from index <paramref name="start"/> to before <paramref name="end"/>.</summary>
public sealed record ChapterBookSectionObject(int start, int end);
