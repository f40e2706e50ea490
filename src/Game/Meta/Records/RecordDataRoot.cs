namespace Game.Meta;

/// <summary>The saved runs, one for each chapter.</summary>
public sealed class RecordDataRoot : UnitSimpleData<RecordConfigRoot>
{
    /// <summary>The records by chapter id.</summary>
    public Dictionary<int, RecordData> datas { get; private set; } = null!;

    public IReadOnlyCollection<RecordData> dataList => datas.Values;

    /// <summary>The records in their saved form.</summary>
    public List<object?> dataObjs { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        datas = [];
        dataObjs = [];
    }

    /// <summary>Adds a record for a chapter. Replaces the older one, if any.</summary>
    public RecordData addRecordData(ChapterConfig chapterConfig)
    {
        removeRecordData(chapterConfig.id);
        var record = new RecordData();
        record.reloadByConfig(chapterConfig);
        Add(record);
        return record;
    }

    public void removeRecordData(int id)
    {
        if (datas.Remove(id, out var record))
            dataObjs.RemoveAll(saved => ReferenceEquals(saved, record.cacheData));
    }

    public RecordData? getRecordData(int id) => datas.GetValueOrDefault(id);

    public void recordHero()
    {
        foreach (var record in datas.Values)
            record.recordHero();
    }

    public void recordRevive()
    {
        foreach (var record in datas.Values)
            record.recordRevive();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        dataObjs.Clear();
        foreach (var record in datas.Values)
            dataObjs.Add(record.toCacheData());
        cacheData["data"] = dataObjs;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        foreach (var saved in parameters.dictListValue("data"))
        {
            if (!TryFind((ChapterMode)saved.intValue("chapterMode"), saved.intValue("id"), out var chapter))
                continue;

            var record = new RecordData();
            record.reloadByData(saved, chapter!);
            Add(record);
        }
    }

    private void Add(RecordData record)
    {
        datas[record.id] = record;
        dataObjs.Add(record.cacheData);
    }

    /// <returns>
    /// False if the chapter no longer exists. For trials that are generated anew from time to time it is true, without a chapter.
    /// </returns>
    private static bool TryFind(ChapterMode chapterMode, int id, out ChapterConfig? chapter)
    {
        chapter = null;
        switch (chapterMode)
        {
            case ChapterMode.Normal: chapter = ChapterDataHandler.Instance.configRoot.getConfig(id); break;
            case ChapterMode.Trial1: chapter = Trial1DataHandler.Instance.configRoot.getConfig(id); break;
            case ChapterMode.Trial2: chapter = Trial2DataHandler.Instance.configRoot.getConfig(id); break;
            case ChapterMode.Trial3: chapter = Trial3DataHandler.Instance.configRoot.getConfig(id); break;
            case ChapterMode.Trial4: chapter = Trial4DataHandler.Instance.configRoot.getConfig(id); break;
            case ChapterMode.Trial5: chapter = Trial5DataHandler.Instance.configRoot.getConfig(id); break;
            case ChapterMode.Trial23: chapter = Trial23DataHandler.Instance.configRoot.getConfig(id); break;
            default: return true;
        }

        return chapter != null;
    }
}
