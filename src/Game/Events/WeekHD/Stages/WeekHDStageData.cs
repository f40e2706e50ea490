namespace Game.Events;

/// <summary>A day's bosses: the first levels of a trial, as many as are drawn from <see cref="count"/>.</summary>
public sealed partial class WeekHDStageConfig : NSConfigObject
{
    /// <summary>The trial's chapter mode.</summary>
    [Read] public ChapterMode trial { get; private set; }

    [Read] public List<WeekHDStageCountConfig> count { get; private set; } = [];

    /// <summary>Levels of the trial, ascending.</summary>
    public List<int> chapter { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        chapter = [.. parameters.intListValue("chapter").Order()];
}

/// <summary>A number of bosses that may be drawn, with its weight.</summary>
public sealed partial class WeekHDStageCountConfig : NSWeightObject
{
    [Read] public int cnt { get; private set; }
}

/// <summary>How many bosses the player has to fight, and the main road's difficulty for him when they were drawn.</summary>
public sealed partial class WeekHDStageData : UnitSimpleData<WeekHDStageConfig>
{
    /// <summary>The number of stages after which the main road's difficulty changes.</summary>
    private const int Block = 10;

    public WeekHDData parent { get; internal set; } = null!;

    [Saved("sc")] public int stageCount { get; private set; }

    [Saved("h")] public double health { get; private set; }

    [Saved("a")] public double attack { get; private set; }

    public double healthRate { get; private set; } = 1;

    public double attackRate { get; private set; } = 1;

    /// <summary>Draws new bosses, as strong as the stage that the player has reached on the main road.</summary>
    public void reset(EducationData mainData)
    {
        stageCount = Math.Min(config.count.getRandomOneByWeight()?.cnt ?? 0, config.chapter.Count);
        if (stageCount > 0 && mainData.chapterObjs.TryGetValue(config.trial, out var trial))
            mainData.resetChapter(trial, config.chapter[0], passed: false);
        if (mainData.chapterData is not { } road)
            return;

        var asked = road.config.getMainDifficultyConfig((road.maxStage + 1) / Block * Block);
        (health, attack, healthRate, attackRate) = (asked.health, asked.attack, asked.healthRate, asked.attackRate);
    }

    /// <summary>The day's bosses, in the order in which they are fought.</summary>
    public List<TrialData> getTrialList(EducationData mainData)
    {
        if (mainData.chapterObjs.GetValueOrDefault(config.trial)?.dataRoot is not TrialDataRoot root)
            return [];

        root.weekHDData = parent;
        return [.. config.chapter.Take(stageCount).Select(root.getData).OfType<TrialData>()];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDouble("hr", healthRate);
        cacheData.setDouble("ar", attackRate);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (healthRate, attackRate) = (parameters.doubleValue("hr"), parameters.doubleValue("ar"));
    }
}
