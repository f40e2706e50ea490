namespace Game.Battle;

/// <summary>Saves what a run needs to be continued after the program has ended.</summary>
public partial class BattleStageObject
{
    protected RecordData? recordData { get; set; }

    /// <summary>The run can be continued.</summary>
    public virtual bool needRecord => false;

    public virtual void startRecord()
    {
        currentReviveCount = 0;
        reviveCount = 0;
    }

    /// <summary>Called when a run begins, and its record with it.</summary>
    public virtual void prepareRecord(RecordData recordData) { }

    public virtual void loadByRecord(RecordData recordData)
    {
        if (!needRecord)
            return;

        this.recordData = recordData;
        var saved = recordData.cacheData;
        currentReviveCount = saved.intValue("currentReviveCount");
        reviveCount = saved.intValue("reviveCount");
        currentStage = saved.intValue("currentStage");
        hadChooseSuit = saved.boolValue("hadChooseSuit");
        autoSelecting = saved.boolValue("autoSelecting");
        LoadEquipmentRandom(saved);
    }

    public virtual void saveRecord(RecordData recordData)
    {
        this.recordData = recordData;
        if (!needRecord)
            return;

        saveReviveRecord();
        var saved = recordData.cacheData;
        saved.setInt("currentStage", currentStage);
        saved.setBool("hadChooseSuit", hadChooseSuit);
        saved.setBool("autoSelecting", autoSelecting);
        SaveEquipmentRandom(saved);
    }

    public virtual void saveReviveRecord()
    {
        if (!needRecord || recordData == null)
            return;

        recordData.cacheData.setInt("currentReviveCount", currentReviveCount);
        recordData.cacheData.setInt("reviveCount", reviveCount);
    }

    public virtual void stopRecord() { }

    /// <summary>Overridden by stages in which the hero learns techniques.</summary>
    public virtual void addTech(TechData techData, bool loadByRecord = false) { }

    /// <summary>Overridden by stages in which the player picks buffs.</summary>
    public virtual void addBuff(BuffData buffData) { }
}
