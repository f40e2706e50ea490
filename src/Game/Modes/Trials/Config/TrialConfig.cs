namespace Game.Modes;

/// <summary>A level of a trial. Texts for the player call it a floor.</summary>
public sealed partial class TrialConfig : ChapterConfig
{
    private TrialChoices choices = TrialChoices.None;

    public string module { get; internal set; } = "";

    /// <summary>One of <see cref="TrialType"/>.</summary>
    [Read] public string trialType { get; private set; } = TrialType.Normal;

    /// <summary>The wave of its last stage, which names the opponent.</summary>
    public ChapterWaveConfig? waveConfig => stage.Count > 0 ? stage[^1].con : null;

    /// <summary>Time limit in seconds for all stages together; 0 for none.</summary>
    [Read] public float timeLimit { get; private set; }

    [Read] public bool canToggleWeapon { get; private set; } = true;

    /// <summary>One of <see cref="TrialRewardType"/>.</summary>
    [Read] public string rewardType { get; private set; } = TrialRewardType.Normal;

    /// <summary>Shown at the beginning.</summary>
    [Read] public string desc { get; private set; } = "试炼开始";

    [Read] public int aniType { get; private set; }

    public TrialBookSelectConfig bookSelect => choices.BookSelect;

    public TrialBuffSelectConfig buffSelect => choices.BuffSelect;

    public TrialRoguelikeConfig roguelike => choices.Roguelike;

    public TrialAbilitySelectConfig abilitySelect => choices.AbilitySelect;

    /// <summary>Fixed offers of abilities, by the number of their wave.</summary>
    [Read] public Dictionary<int, TrialRoomRewardConfig> roomReward { get; private set; } = [];

    /// <summary>Additional rewards for players with a high stage in the main line, sorted by stage.</summary>
    public List<TrialStageRewardConfig> stageReward { get; private set; } = [];

    // Mystery trials read these by the quality of their equipment.
    [Read] public Dictionary<int, TrialQualityStageConfig> stageByReward { get; private set; } = [];

    [Read] public Dictionary<int, TrialDifficultyConfig> difficultyByQuality { get; private set; } = [];

    [Read] public Dictionary<int, TrialQualityRewardConfig> rewardByQuality { get; private set; } = [];

    /// <summary>Gold trial: one of <see cref="TrialAimType"/>.</summary>
    [Read] public string aimType { get; private set; } = TrialAimType.Count;

    /// <summary>Number of money boxes to beat.</summary>
    [Read] public int count { get; private set; } = 100;

    /// <summary>Number of escaped money boxes at which the run is lost.</summary>
    [Read] public int escapeCount { get; private set; }

    [Read] public double goldPerFoe { get; private set; }

    [Read] public double goldPerWave { get; private set; }

    /// <summary>The gold of all money boxes in a gold level, without bonuses. The window shows it and a sweep pays it.</summary>
    public double GoldOfAllFoes => (trialType, aimType) switch
    {
        (TrialType.GoldTrial, TrialAimType.Count) => goldPerFoe * Math.Max(count, getFoeCount()),
        (TrialType.GoldTrial, TrialAimType.Escape) => goldPerWave * stage.Count,
        _ => 0,
    };

    public TrialStageRewardConfig? getStageRewardConfig(int stage) => stageReward.FindLast(entry => entry.stage <= stage);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var one in firstReward)
            one.tipType = RewardTipType.FirstDown;
        choices = TrialChoices.Read(parameters);
        stageReward = [.. parameters.objectListValue<TrialStageRewardConfig>("stageReward").OrderBy(static entry => entry.stage)];
        ReadScores(parameters);
    }

    public override void reload(ISimpleChapterConfigRoot configRoot)
    {
        base.reload(configRoot);
        if (configRoot is not TrialConfigRoot root)
            return;

        choices = choices.Over(root.Choices);
        if (root.difficultyByStage.Count > 0 && difficulty.Count == 0)
            difficulty = Find(root.difficultyByStage, id, nameof(root.difficultyByStage))?.difficulty ?? difficulty;
        if (root.stageByStage.Count > 0 && stage.Count == 0 && Find(root.stageByStage, id, nameof(root.stageByStage)) is { } stages)
        {
            stages.reload(root);
            UseStages(stages.stage);
        }

        foreach (var quality in stageByReward.Values)
            quality.reload(root);
        if (stageByReward.Count == 0)
            stageByReward = root.stageByReward;
        if (difficultyByQuality.Count == 0)
            difficultyByQuality = root.difficultyByQuality;
    }

    /// <summary>Applies the difficulty for the equipment's quality, and its own stages if it has some.</summary>
    public void reloadStageByReward(string weaponType, EquipmentConfig equipment)
    {
        var quality = equipment.quality.id;
        difficulty = Find(difficultyByQuality, quality, nameof(difficultyByQuality))?.difficulty ?? difficulty;
        var weapon = stageByReward.GetValueOrDefault(quality)?.weapon.GetValueOrDefault(PTTTheme.GetWeaponTypeByTheme(weaponType));
        if (weapon?.equipment.GetValueOrDefault(equipment.id) is { } stages)
            UseStages(stages.stage);
    }

    private T? Find<T>(Dictionary<int, T> table, int key, string tableName) where T : class
    {
        if (!table.TryGetValue(key, out var entry))
            Log.Error($"trial level {id}: {tableName} has no {key}");
        return entry;
    }
}
