namespace Game.Modes;

// TODO: trials
public sealed class TrialConfigRoot : SimpleChapterConfigRoot<TrialConfig>
{
    public string module { get; private set; } = "";

    public string name { get; private set; } = "";

    /// <summary>The ranks of duels, from the lowest on; those of the season that it belongs to.</summary>
    public List<ChapterPvpTierConfig> pvpTiers { get => pttConfig?.pvpTiers ?? field; } = [];

    /// <summary>The arena's theme; -1 for other trials.</summary>
    public int pttId { get; private set; } = -1;

    /// <summary>Looked up when it is asked for, since the themes are loaded after the trials.</summary>
    public PTTConfig? pttConfig => pttId < 0 ? null : PTTDataHandler.Instance.configRoot?.getConfig(pttId);

    /// <summary>What it is about: "gold", "iron", "pvp".</summary>
    public string trialKey { get; private set; } = "";

    /// <summary>1 opens with a window that tells a story.</summary>
    public int aniType { get; private set; }

    /// <summary>-1 for none.</summary>
    public int forceWeaponType { get; private set; } = -1;

    // What that window tells on the first visits, and then in turn.
    public string firstEnterDesc { get; private set; } = "";

    public List<string> enterDescList { get; private set; } = [];

    public string firstBookName { get; private set; } = "";

    public List<string> bookNameList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", "")!;
        trialKey = parameters.stringValue("key", "")!;
        pttId = parameters.intValue("pttId", -1);
        aniType = parameters.intValue("aniType");
        forceWeaponType = parameters.intValue("forceWeaponType", -1);
        firstEnterDesc = parameters.stringValue("firstEnterDesc", "")!;
        enterDescList = parameters.stringListValue("enterDescList");
        firstBookName = parameters.stringValue("firstBookName", "")!;
        bookNameList = parameters.stringListValue("bookNameList");
    }

    public void setModule(string module)
    {
        this.module = module;
        foreach (var config in configList)
            config.module = module;
    }
}
