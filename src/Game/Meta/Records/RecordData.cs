namespace Game.Meta;

/// <summary>
/// A saved run, which the player can continue after closing the game. Battle, stages and hero store their own values in
/// <see cref="UnitSimpleData{C}.cacheData"/>, each under its own keys.
/// </summary>
public sealed class RecordData : UnitSimpleData<ChapterConfig>
{
    public RecordStatus status { get; private set; }

    public ChapterMode chapterMode { get; private set; }

    public int chapterId { get; private set; }

    // The player's choice in a mystery trial: the equipment for which he plays.
    public string? weaponType { get; private set; }

    public int equipment { get; private set; }

    public RecordHeroData? recordHeroData { get; set; }

    public List<object?> selectTech { get; private set; } = null!;

    /// <summary>The battle of the run; null while it isn't running.</summary>
    public BattleObject? battleObject { get; set; }

    public override void initialize()
    {
        base.initialize();
        selectTech = [];
    }

    public void recordStart(BattleObject battle)
    {
        recordEntry(battle.chapterData!);
        battleObject = battle;
        status = RecordStatus.Battle;
    }

    /// <summary>Notes a run that is paid for and will begin soon.</summary>
    public void recordEntry(ISimpleChapterData chapter)
    {
        recordClear();
        (chapterId, chapterMode) = (chapter.id, chapter.chapterMode);
        if (chapter is TrialData { chapterMode: ChapterMode.Trial22 } mystery)
        {
            weaponType = mystery.dataRoot.weaponType;
            equipment = mystery.dataRoot.equipment;
        }

        status = RecordStatus.Entered;
    }

    public void recordStop() => recordClear();

    public void recordClear()
    {
        status = RecordStatus.Prepare;
        chapterMode = ChapterMode.Normal;
        chapterId = equipment = 0;
        weaponType = null;
    }

    public void recordHero()
    {
        if (recordHeroData != null && battleObject is not { IsRecordCurrent: false })
            cacheData["hero"] = recordHeroData.toCacheData();
    }

    public void recordRevive() => battleObject?.saveReviveRecord();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["id"] = id;
        cacheData["status"] = (int)status;
        cacheData.setInt("chapterMode", (int)chapterMode);
        cacheData.setInt("chapterId", chapterId);
        cacheData.setInt("equipment", equipment);
        cacheData.setString("weaponType", weaponType, null);
        battleObject?.saveRecord();
        recordHero();
        return cacheData;
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        recordClear();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (RecordStatus)parameters.intValue("status");
        chapterMode = (ChapterMode)parameters.intValue("chapterMode");
        chapterId = parameters.intValue("chapterId");
        equipment = parameters.intValue("equipment");
        weaponType = parameters.stringValue("weaponType", null);
        selectTech.AddRange(parameters.listValue("selectTech") ?? []);
        foreach (var (key, value) in parameters ?? [])
            cacheData[key] = value;
        if (parameters.dictionaryValue("hero") is not { } hero)
            return;

        recordHeroData = new RecordHeroData();
        recordHeroData.reloadByData(hero, config);
    }
}

public enum RecordStatus
{
    /// <summary>There is no run to continue.</summary>
    Prepare,

    /// <summary>A run is in progress, or was when the game was closed.</summary>
    Battle,

    /// <summary>A run is paid for, but its battle has not begun: the trial is still being introduced.</summary>
    Entered,
}
