namespace Game.Modes;

/// <summary>One level of a trial.</summary>
// TODO: trials
public sealed class TrialConfig : ChapterConfig
{
    public string module { get; internal set; } = "";

    /// <summary>By which rules it is fought.</summary>
    public string trialType { get; private set; } = "";

    /// <summary>The wave of its last stage, which tells whom it is about.</summary>
    public ChapterWaveConfig? waveConfig { get; private set; }

    /// <summary>Seconds for all stages together; 0 for none.</summary>
    public float timeLimit { get; private set; }

    public bool canToggleWeapon { get; private set; } = true;

    /// <summary>"randomOne" gives one thing of each list.</summary>
    public string rewardType { get; private set; } = "normal";

    /// <summary>Told when it begins.</summary>
    public string desc { get; private set; } = "";

    /// <summary>More for those who are far in the main line, ascending.</summary>
    public List<TrialStageRewardConfig> stageReward { get; private set; } = [];

    public TrialStageRewardConfig? getStageRewardConfig(int stage) => stageReward.FindLast(entry => entry.stage <= stage);

    public override void reload(ISimpleChapterConfigRoot configRoot)
    {
        base.reload(configRoot);
        waveConfig = stage.Count > 0 ? stage[^1].con : null;
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        trialType = parameters.stringValue("trialType", "normal")!;
        timeLimit = parameters.floatValue("timeLimit");
        canToggleWeapon = parameters.boolValue("canToggleWeapon", true);
        rewardType = parameters.stringValue("rewardType", "normal")!;
        desc = parameters.stringValue("desc", "试炼开始")!;
        stageReward = [.. parameters.objectListValue<TrialStageRewardConfig>("stageReward").OrderBy(static entry => entry.stage)];
    }
}
