/*
 * Loads the dialogue config and the saved counts, and joins them in dataRoot. The config has to be
 * loaded first, since the counts are rebuilt from configRoot, which is empty until then.
 */
namespace Game.Battle;

/// <summary>What foes say, and how often they have said it.</summary>
public sealed class FoeDialogueDataHandler : DataHandler<FoeDialogueDataHandler>
{
    public FoeDialogueConfigRoot configRoot { get; private set; } = new([]);

    public FoeDialogueDataRoot dataRoot { get; private set; } = null!;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override void SaveCacheData()
    {
        // dataRoot is null until user data has been loaded, so an earlier save skips this step.
        dataRoot?.toCacheData();
        base.SaveCacheData();
    }

    protected override void OnInit()
    {
        _configRelativeURL = "foeDialogue.json";
        _tableName = "foeDialogue";
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot = new FoeDialogueConfigRoot(_config.dictionaryValue("config") ?? []);
    }

    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        dataRoot = new FoeDialogueDataRoot();
        dataRoot.reloadData(_userData, configRoot);
        _userData = dataRoot.toCacheData();
    }
}
