namespace Game.Meta;

/// <summary>The player's progress with one sect. Its books are saved with all other books, not here.</summary>
public sealed class SectData : UnitSimpleData<SectConfig>
{
    public SectTalentData talent { get; } = new();

    public SectBookData book { get; } = new();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["talent"] = talent.toCacheData();
        cacheData["book"] = book.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        talent.reloadData(saved.dictionaryValue("talent"), config.talent);
        book.reloadData(saved.dictionaryValue("book"), config.book);
    }
}

public sealed class SectDataRoot : SimpleDataRoot<SectConfig, SectData, SectConfigRoot>;

/// <summary>The player's data of a sect's books, each linked to the one before.</summary>
public sealed class SectBookData : UnitSimpleData<SectBookConfig>
{
    public List<BookData> bookList { get; private set; } = [];

    protected override void updateValue()
    {
        bookList = config.bookList.ConvertAll(static book => BookDataHandler.Instance.dataRoot.getData(book.id)!);
        for (var i = 1; i < bookList.Count; i++)
            bookList[i].prevSectBook = bookList[i - 1];
    }
}
