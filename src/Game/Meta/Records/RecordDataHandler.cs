namespace Game.Meta;

/// <summary>Loads and holds the saved runs.</summary>
public sealed class RecordDataHandler : SimpleDataHandler<RecordConfigRoot, RecordDataRoot, RecordDataHandler>
{
    public override string module => "record";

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
        if (userData == null)
            return; // nothing is loaded yet

        if (handleDataType != HandleDataType.PackToSvr)
            SaveUserData();
        else
            packAction?.Invoke(_tableName!, GetStringByEncrptUserData());
    }
}

/// <summary>Empty: records have no configuration.</summary>
public sealed class RecordConfigRoot : NSConfigObject;
