namespace Game.Battle;

/// <summary>
/// A chapter of the main line or a level of a trial: a row of stages, each with its wave of foes. After the configured stages it
/// may go on with stages made from templates, of which the last repeat for ever.
/// </summary>
public partial class ChapterConfig : SimpleChapterConfig
{
    [Read] public List<ChapterStageConfig> stage { get; private set; } = [];

    /// <summary>The waves that are known so far, by the index of their stage.</summary>
    public Dictionary<int, ChapterWaveConfig?> wave { get; private set; } = [];

    /// <summary>Number of stages before the chapter repeats itself.</summary>
    public int max { get; private set; }

    /// <summary>Index of the first stage of the part that repeats.</summary>
    public int loopStart { get; private set; }

    /// <summary>Index of the first stage after that part.</summary>
    public int loopMax { get; private set; }

    [Read] public Dictionary<int, ChapterTemplateConfig> template { get; private set; } = [];

    [Read] public List<ChapterReplaceStageConfig> replaceStage { get; private set; } = [];

    [Read] public List<ChapterReplaceStageConfig> loopStage { get; private set; } = [];

    [Read] public Dictionary<int, ChapterStagePoolListConfig> stagePool { get; private set; } = [];

    [Read] public Dictionary<int, ChapterSceneConfig> foeScene { get; private set; } = [];

    [Read] public Dictionary<int, ChapterSceneConfig> timeLimitScene { get; private set; } = [];

    /// <summary>The chapter's last stages, in place of a part that repeats.</summary>
    [Read] public List<ChapterStageConfig> constantStage { get; private set; } = [];

    [Read] public ChapterSummonConfig summon { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var scene in foeScene.Values.Concat(timeLimitScene.Values))
            scene.stagePoolConfig = stagePool.GetValueOrDefault(scene.stagePool);

        max = PlaceAll(replaceStage, stage.Count);
        loopStart = parameters.intValue("loopStart", max);
        loopMax = PlaceAll(loopStage, max);
        if (constantStage.Count > 0)
            loopMax = max + constantStage.Count;
    }

    /// <summary>Uses the settings of the chapter's mode wherever the chapter has none of its own.</summary>
    public virtual void reload(ISimpleChapterConfigRoot configRoot)
    {
        if (weaponRequire.Count == 0)
            weaponRequire = configRoot.weaponRequire;
        if (minionRequire.Count == 0)
            minionRequire = configRoot.minionRequire;
        if (difficulty.Count == 0)
            difficulty = configRoot.difficulty;
        if (bg.Count == 0)
            bg = configRoot.bg;

        foreach (var entry in stage.Concat(constantStage).Concat(template.Values.SelectMany(static one => one.stage)))
            entry.reload(configRoot);
        foreach (var pool in stagePool.Values.SelectMany(static pools => pools.list))
            pool.reload(configRoot);
        foreach (var scene in replaceStage.Concat(loopStage).SelectMany(static part => part.foeScene.Concat(part.timeLimitScene)))
            scene.reload(configRoot);
        for (var i = 0; i < stage.Count; i++)
            wave[i] = stage[i].con;
    }

    /// <summary>Number of foes in the configured stages.</summary>
    public int getFoeCount() => stage.Sum(static entry => entry.con?.getFoeCount() ?? 0);

    /// <summary>Replaces the chapter's stages by others that are already linked to their waves.</summary>
    protected void UseStages(List<ChapterStageConfig> stages)
    {
        stage = stages;
        max = loopStart = loopMax = stages.Count;
        wave = stages.Index().ToDictionary(static entry => entry.Index, static entry => entry.Item.con);
    }

    private int PlaceAll(List<ChapterReplaceStageConfig> parts, int start)
    {
        foreach (var part in parts)
        {
            start = part.Place(template, start);
            if (part.templateConfig == null)
                Log.Error($"chapter {id}: template {part.template} not found");
        }

        return start;
    }
}
