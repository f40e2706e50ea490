namespace Game.Meta;

/// <summary>Loads and holds the saved runs.</summary>
public sealed class RecordDataHandler : SimpleDataHandler<RecordConfigRoot, RecordDataRoot, RecordDataHandler>
{
    public override string module => "record";

    /// <summary>
    /// A run goes where the player's game goes: that has paid for it, and gets back what the run has put aside (<see cref="AbilityRuleStageObject"/>).
    /// </summary>
    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public void recordHero()
    {
        dataRoot?.recordHero();
        saveRecordData();
    }

    public void recordRevive()
    {
        dataRoot?.recordRevive();
        saveRecordData();
    }

    /// <summary>Saves the records as they are, without collecting all values from the running battle again.</summary>
    public void saveRecordData()
    {
        if (userData != null) // or nothing is loaded yet
            packAction?.Invoke(_tableName!, PackText(userData));
    }
}

/// <summary>Empty: records have no configuration.</summary>
public sealed class RecordConfigRoot : NSConfigObject;
