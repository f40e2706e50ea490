namespace Game.Battle;

/// <summary>Records of trials that can be continued after the program was closed.</summary>
public sealed partial class BattleObject
{
    /// <summary>The record of the running battle; null if it keeps none.</summary>
    public RecordData? recordData { get; private set; }

    /// <summary>Whether the battle continues an interrupted one.</summary>
    public bool needContinueByRecord { get; private set; }

    /// <summary>
    /// False while the player chooses between two waves. If the program ends then, the run goes on with the wave before, and the choice comes
    /// again.
    /// </summary>
    public bool IsRecordCurrent => battleStatus != BattleStatus.WaveReward;

    public void prepareRecord()
    {
        if (recordData != null)
            stageObj.prepareRecord(recordData);
    }

    /// <summary>Raised before the record is saved.</summary>
    public void saveRecord()
    {
        if (recordData != null && IsRecordCurrent)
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

    /// <summary>Deletes the record: a run that has ended cannot be continued.</summary>
    public void stopRecord()
    {
        if (chapterData != null && stageObj.needRecord)
            mainData.removeRecordData(chapterData.id);
        if (chapterData is TrialData trial)
            mainData.KeepTrialEarnings(trial, null);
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
