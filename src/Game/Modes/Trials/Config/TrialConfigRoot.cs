namespace Game.Modes;

/// <summary>A trial: its cost, opening times and introduction, with all its levels.</summary>
public sealed partial class TrialConfigRoot : SimpleChapterConfigRoot<TrialConfig>
{
    private TrialDescConfig introduction = new();

    public string module { get; private set; } = "";

    /// <summary>The id of the energy that entries cost.</summary>
    [Read] public int energy { get; private set; }

    [Read] public string name { get; private set; } = "";

    /// <summary>The line under its name in the menu.</summary>
    [Read] public string slogan { get; private set; } = "";

    [Read("type")] public int showType { get; private set; }

    /// <summary>The id of its schedule; without one it is always open.</summary>
    [Read] public int open { get; private set; }

    /// <summary>One of <see cref="TrialKey"/>.</summary>
    [Read("key")] public string trialKey { get; private set; } = "";

    /// <summary>The source of its rewards, for the statistics.</summary>
    [Read] public string channel { get; private set; } = "";

    /// <summary>1 for a trial that opens with a story.</summary>
    [Read] public int aniType { get; private set; }

    // The texts of that story for the first visits, and then in turn.
    public string firstEnterDesc => introduction.firstEnterDesc;

    public List<string> enterDescList => introduction.enterDescList;

    public string firstBookName => introduction.firstBookName;

    public List<string> bookNameList => introduction.bookNameList;

    /// <summary>By level id, for levels without their own, as is <see cref="difficultyByStage"/>.</summary>
    [Read] public Dictionary<int, TrialStageConfig> stageByStage { get; private set; } = [];

    [Read] public Dictionary<int, TrialDifficultyConfig> difficultyByStage { get; private set; } = [];

    /// <summary>By the quality of the equipment, as is <see cref="difficultyByQuality"/>.</summary>
    [Read] public Dictionary<int, TrialQualityStageConfig> stageByReward { get; private set; } = [];

    [Read] public Dictionary<int, TrialDifficultyConfig> difficultyByQuality { get; private set; } = [];

    public Dictionary<string, TrialDescConfig> descByWeapon { get; private set; } = [];

    /// <summary>The key of the weapon type that it favours.</summary>
    [Read] public string? theme { get; private set; }

    /// <summary>The arena theme that it belongs to; -1 for none.</summary>
    [Read] public int pttId { get; private set; } = -1;

    public PTTConfig? pttConfig => pttId < 0 ? null : PTTDataHandler.Instance.configRoot?.getConfig(pttId);

    /// <summary>The tiers of that theme, from the lowest on.</summary>
    public List<ChapterPvpTierConfig> pvpTiers { get => pttConfig?.pvpTiers ?? field; } = [];

    public Dictionary<int, ChapterPvpTierConfig> pvpTierDict => pttConfig?.pvpTierDict ?? [];

    /// <summary>The best stage of the main line from which passed levels can be swept instead of fought; -1 for never.</summary>
    [Read] public int sweepUnlockStage { get; private set; } = -1;

    /// <summary>-1 for none.</summary>
    [Read] public int forceWeaponType { get; private set; } = -1;

    internal TrialChoices Choices { get; private set; } = TrialChoices.None;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        // Set before the levels, which read them while the base class connects them.
        Choices = TrialChoices.Read(parameters);
        base.initializeByParameters(parameters);
        foreach (var quality in stageByReward.Values)
            quality.reload(this);

        introduction = Introduction(parameters);
        descByWeapon = parameters?.GetValueOrDefault("descByWeapon") is Dictionary<string, object?> texts
            ? texts.ToDictionary(static pair => pair.Key, static pair => Introduction(pair.Value as Dictionary<string, object?>))
            : [];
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
        texts.initialize(parameters);
        return texts;
    }
}
