namespace Game.Events;

/// <summary>A day's bosses: levels of a trial, of which so many are drawn.</summary>
public sealed class WeekHDStageConfig : NSConfigObject
{
    /// <summary>The number of the trial's chapter mode.</summary>
    public int trial { get; private set; }

    public List<WeekHDStageCountConfig> count { get; private set; } = [];

    /// <summary>Levels of the trial, ascending.</summary>
    public List<int> chapter { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        trial = parameters.intValue("trial");
        count = parameters.objectListValue<WeekHDStageCountConfig>("count");
        chapter = [.. parameters.intListValue("chapter").Order()];
    }
}

/// <summary>How many bosses may come.</summary>
public sealed class WeekHDStageCountConfig : NSWeightObject
{
    public int cnt { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        cnt = parameters.intValue("cnt");
    }
}

/// <summary>How many bosses the player has drawn, and how strong the road was when they came.</summary>
public sealed class WeekHDStageData : UnitSimpleData<WeekHDStageConfig>
{
    /// <summary>The road's difficulty changes with the stages that end in this.</summary>
    private const int Block = 10;

    public WeekHDData parent { get; internal set; } = null!;

    public int stageCount { get; private set; }

    public double health { get; private set; }

    public double attack { get; private set; }

    public double healthRate { get; private set; } = 1;

    public double attackRate { get; private set; } = 1;

    /// <summary>New bosses, as strong as the stage that he has reached on the main road.</summary>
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

    /// <summary>The bosses that came, in the order in which they are fought.</summary>
    public List<TrialData> getTrialList(EducationData mainData)
    {
        if (mainData.chapterObjs.GetValueOrDefault(config.trial)?.dataRoot is not TrialDataRoot root)
            return [];

        root.weekHDData = parent;
        return [.. config.chapter.Take(stageCount).Select(root.getData).OfType<TrialData>()];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("sc", stageCount);
        cacheData.setDouble("h", health);
        cacheData.setDouble("a", attack);
        cacheData.setDouble("hr", healthRate);
        cacheData.setDouble("ar", attackRate);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        stageCount = parameters.intValue("sc");
        (health, attack) = (parameters.doubleValue("h"), parameters.doubleValue("a"));
        (healthRate, attackRate) = (parameters.doubleValue("hr"), parameters.doubleValue("ar"));
    }
}
