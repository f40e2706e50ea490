namespace Game.Modes;

/// <summary>A trial: its cost, opening times and introduction, with all its levels.</summary>
public sealed class TrialConfigRoot : SimpleChapterConfigRoot<TrialConfig>
{
    private TrialDescConfig introduction = new();

    public string module { get; private set; } = "";

    /// <summary>The id of the energy that entries cost.</summary>
    public int energy { get; private set; }

    public string name { get; private set; } = "";

    /// <summary>The line under its name in the menu.</summary>
    public string slogan { get; private set; } = "";

    public int showType { get; private set; }

    /// <summary>The id of its schedule; without one it is always open.</summary>
    public int open { get; private set; }

    /// <summary>One of <see cref="TrialKey"/>.</summary>
    public string trialKey { get; private set; } = "";

    public string enterDesc { get; private set; } = "";

    /// <summary>The source of its rewards, for the statistics.</summary>
    public string channel { get; private set; } = "";

    /// <summary>1 for a trial that opens with a story.</summary>
    public int aniType { get; private set; }

    // The texts of that story for the first visits, and then in turn.
    public string firstEnterDesc => introduction.firstEnterDesc;

    public List<string> enterDescList => introduction.enterDescList;

    public string firstBookName => introduction.firstBookName;

    public List<string> bookNameList => introduction.bookNameList;

    /// <summary>By level id, for levels without their own, as is <see cref="difficultyByStage"/>.</summary>
    public Dictionary<int, TrialStageConfig> stageByStage { get; private set; } = [];

    public Dictionary<int, TrialDifficultyConfig> difficultyByStage { get; private set; } = [];

    /// <summary>By the quality of the equipment, as is <see cref="difficultyByQuality"/>.</summary>
    public Dictionary<int, TrialQualityStageConfig> stageByReward { get; private set; } = [];

    public Dictionary<int, TrialDifficultyConfig> difficultyByQuality { get; private set; } = [];

    public Dictionary<string, TrialDescConfig> descByWeapon { get; private set; } = [];

    /// <summary>The key of the weapon type that it favours.</summary>
    public string? theme { get; private set; }

    /// <summary>The arena theme that it belongs to; -1 for none.</summary>
    public int pttId { get; private set; } = -1;

    public PTTConfig? pttConfig => pttId < 0 ? null : PTTDataHandler.Instance.configRoot?.getConfig(pttId);

    /// <summary>The tiers of that theme, from the lowest on.</summary>
    public List<ChapterPvpTierConfig> pvpTiers { get => pttConfig?.pvpTiers ?? field; } = [];

    public Dictionary<int, ChapterPvpTierConfig> pvpTierDict => pttConfig?.pvpTierDict ?? [];

    /// <summary>The best stage of the main line from which passed levels can be swept instead of fought; -1 for never.</summary>
    public int sweepUnlockStage { get; private set; } = -1;

    /// <summary>-1 for none.</summary>
    public int forceWeaponType { get; private set; } = -1;

    internal TrialChoices Choices { get; private set; } = TrialChoices.None;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        // Set before the levels, which read them while the base class connects them.
        Choices = TrialChoices.Read(parameters);
        stageByStage = parameters.objectDictValueByDict<TrialStageConfig>("stageByStage");
        difficultyByStage = parameters.objectDictValueByDict<TrialDifficultyConfig>("difficultyByStage");
        stageByReward = parameters.objectDictValueByDict<TrialQualityStageConfig>("stageByReward");
        difficultyByQuality = parameters.objectDictValueByDict<TrialDifficultyConfig>("difficultyByQuality");
        base.initializeByParameters(parameters);
        foreach (var quality in stageByReward.Values)
            quality.reload(this);

        energy = parameters.intValue("energy");
        name = parameters.stringValue("name", "")!;
        slogan = parameters.stringValue("slogan", "")!;
        showType = parameters.intValue("type");
        open = parameters.intValue("open");
        trialKey = parameters.stringValue("key", "")!;
        enterDesc = parameters.stringValue("enterDesc", "试炼开始")!;
        channel = parameters.stringValue("channel", "")!;
        aniType = parameters.intValue("aniType");
        introduction = Introduction(parameters);
        descByWeapon = parameters?.GetValueOrDefault("descByWeapon") is Dictionary<string, object?> texts
            ? texts.ToDictionary(static pair => pair.Key, static pair => Introduction(pair.Value as Dictionary<string, object?>))
            : [];
        theme = parameters.stringValue("theme", null);
        pttId = parameters.intValue("pttId", -1);
        sweepUnlockStage = parameters.intValue("sweepUnlockStage", -1);
        forceWeaponType = parameters.intValue("forceWeaponType", -1);
    }

    /// <summary>The last entry applies to all higher levels.</summary>
    public HpParametersConfig HpParametersOf(int level) =>
        hpParamsCons.Count == 0 ? new() : hpParamsCons[Math.Clamp(level, 1, hpParamsCons.Count) - 1];

    public void setModule(string module)
    {
        this.module = module;
        foreach (var config in configList)
            config.module = module;
    }

    /// <summary>Sets all levels to the stages for this equipment, after that weapon's introduction.</summary>
    public void reloadStageByReward(string weaponType, EquipmentConfig equipment)
    {
        foreach (var config in configList)
            config.reloadStageByReward(weaponType, equipment);
        if (descByWeapon.TryGetValue(weaponType, out var texts))
            introduction = texts;
        else
            Log.Error($"{module}: descByWeapon has no '{weaponType}'");
    }

    private static TrialDescConfig Introduction(Dictionary<string, object?>? parameters)
    {
        var texts = new TrialDescConfig();
        texts.initializeByParameters(parameters);
        return texts;
    }
}
