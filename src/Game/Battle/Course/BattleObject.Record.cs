namespace Game.Battle;

/// <summary>Some trials can be continued after the program has ended. For that they keep a record.</summary>
public sealed partial class BattleObject
{
    /// <summary>Of the running battle, if it keeps one.</summary>
    public RecordData? recordData { get; private set; }

    /// <summary>The battle goes on with one that was interrupted.</summary>
    public bool needContinueByRecord { get; private set; }

    public void prepareRecord()
    {
        if (recordData != null)
            stageObj.prepareRecord(recordData);
    }

    /// <summary>The record is about to be saved.</summary>
    public void saveRecord()
    {
        if (recordData != null)
            stageObj.saveRecord(recordData);
    }

    public void saveReviveRecord() => stageObj.saveReviveRecord();

    public void recordParameters()
    {
        if (recordData != null)
            mainData.recordParameters();
    }

    public void recordHeroParameters()
    {
        if (recordData != null)
            mainData.recordHeroParameters();
    }

    /// <summary>A run that has ended can't be continued.</summary>
    public void stopRecord()
    {
        if (chapterData != null && stageObj.needRecord)
            mainData.removeRecordData(chapterData.id);
    }

    private void startRecord(RecordData? recordData)
    {
        this.recordData = recordData;
        needContinueByRecord = recordData != null;
        if (recordData != null)
        {
            recordData.battleObject = this;
            loadByRecord();
        }
        else
        {
            if (stageObj.needRecord && chapterConfig != null)
            {
                this.recordData = mainData.addRecordData(chapterConfig);
                mainData.recordStart(this.recordData, this);
                prepareRecord();
            }

            chapterData!.addBattleCount();
            stageObj.resetEquipmentRandom();
            mainData.saveChapterAction(chapterMode);
        }

        loadHeroByRecord();
    }

    private void loadByRecord()
    {
        if (stageObj.needRecord)
        {
            stageObj.loadByRecord(recordData!);
            return;
        }

        mainData.removeRecordData(recordData!.id);
        recordData = null;
        needContinueByRecord = false;
    }

    private void loadHeroByRecord()
    {
        if (!stageObj.needRecord || recordData == null)
            return;

        var heroData = mainData.heroData;
        var record = recordData.recordHeroData;
        if (record != null)
        {
            heroData = mainData.getHeroData(record.heroId);
            record.needLoadByRecord = true;
        }
        else
        {
            record = recordData.recordHeroData = new RecordHeroData();
            record.reloadByConfig(recordData.config);
            mainData.recordHeroStart(record, heroData.config);
        }

        heroIns.data = heroData;
        record.heroIns = heroIns;
        hero.reloadByRecord(record);
    }
}
