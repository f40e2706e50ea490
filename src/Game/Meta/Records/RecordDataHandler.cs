namespace Game.Meta;

/// <summary>Runs that can go on after the program has ended.</summary>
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

    /// <summary>Saves what the runs have written into the saved form themselves, without asking them for all the rest.</summary>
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
