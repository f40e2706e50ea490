namespace Game.State;

/// <summary>Saves runs, so that the player can continue them after closing the game.</summary>
public partial class EducationData
{
    /// <summary>The number of unsaved changes of the hero. They are saved once a frame, as battles cause many.</summary>
    private int _saveRecordCacheCount;

    public RecordDataRoot recordDataRoot => RecordDataHandler.Instance.dataRoot;

    public RecordData addRecordData(ChapterConfig config)
    {
        var record = recordDataRoot.addRecordData(config);
        saveRecord();
        return record;
    }

    public RecordData? getRecordData(int id) => recordDataRoot.getRecordData(id);

    public void removeRecordData(int id)
    {
        recordDataRoot.removeRecordData(id);
        saveRecord();
    }

    /// <summary>Ends a saved run for good.</summary>
    /// <returns>The honour of the player's rank, which a duel pays in any case; null for other trials.</returns>
    public SimpleRewardListConfig? GiveUpRecord(RecordData record)
    {
        removeRecordData(record.id);
        if (getChapterObject(record.chapterMode)?.dataRoot is not TrialDataRoot { trialKey: TrialKey.Pvp } duels)
            return null;

        SimpleRewardListConfig honor =
            [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Honor, duels.getHonorCountByPvpChapterIndex(duels.pvpChapterIndex))];
        claimReward(honor, duels.channel);
        return honor;
    }

    /// <summary>Keeps a run that is paid for, in case the game closes before its battle begins.</summary>
    public void recordEntry(ISimpleChapterData chapter)
    {
        addRecordData((ChapterConfig)chapter.con).recordEntry(chapter);
        saveRecord();
    }

    public void recordStart(RecordData record, BattleObject battle)
    {
        record.recordStart(battle);
        saveRecord();
    }

    /// <summary>Marks the run as ended, so that it can't be continued.</summary>
    public void recordStop(RecordData record)
    {
        record.recordStop();
        saveRecord();
    }

    public void recordParameters() => saveRecord();

    public void recordHeroParameters() => _saveRecordCacheCount++;

    public void recordHeroStart(RecordHeroData record, HeroConfig config)
    {
        record.recordHeroStart(config);
        saveRecord();
    }

    public void saveRecord() => addCacheData("record");

    private void startRecord()
    {
        foreach (var record in recordDataRoot?.dataList ?? [])
            AbilityRuleStageObject.GiveBack(this, record);
    }

    private void lateUpdateRecordCacheData()
    {
        if (_needStopSaveCache || _saveRecordCacheCount == 0)
            return;

        _saveRecordCacheCount = 0;
        Guard.Run(RecordDataHandler.Instance.recordHero, "recording the hero");
    }
}
