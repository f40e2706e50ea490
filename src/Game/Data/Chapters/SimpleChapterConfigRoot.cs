namespace Game.Data;

/// <summary>The chapters of one mode, and the tables of waves, foes and places that they share.</summary>
public partial class SimpleChapterConfigRoot<A> : SimpleConfigRoot<A>, ISimpleChapterConfigRoot where A : SimpleChapterConfig, new()
{
    /// <summary>The id of the last one; 0 without chapters.</summary>
    public int maxChapter { get; private set; }

    [Read] public Dictionary<int, ChapterWaveConfig> wave { get; set; } = [];

    [Read] public Dictionary<int, ChapterGroupConfig> group { get; set; } = [];

    [Read] public Dictionary<int, ChapterTimelineConfig> timeline { get; set; } = [];

    [Read] public Dictionary<int, ChapterPointConfig> point { get; set; } = [];

    [Read] public Dictionary<int, ChapterShapeConfig> shape { get; set; } = [];

    [Read] public Dictionary<int, ChapterTeamConfig> team { get; set; } = [];

    // Sorted by the wave from which they count.
    public List<ChapterTimelineSegConfig> timelineSeg { get; set; } = [];

    public List<ChapterWeaponRequireConfig> weaponRequire { get; set; } = [];

    public List<ChapterWeaponRequireConfig> minionRequire { get; set; } = [];

    public List<ChapterDifficultyConfig> difficulty { get; set; } = [];

    public List<ChapterBgConfig> bg { get; set; } = [];

    /// <summary>In the order of the file.</summary>
    [Read("hpParams")] public List<HpParametersConfig> hpParamsCons { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        if (configList.Count > 0)
            maxChapter = configList[^1].id;

        timelineSeg = Ascending<ChapterTimelineSegConfig>("timelineSeg", static entry => entry.startWave);
        weaponRequire = Ascending<ChapterWeaponRequireConfig>("weaponRequire", static entry => entry.startWave);
        minionRequire = Ascending<ChapterWeaponRequireConfig>("minionRequire", static entry => entry.startWave);
        difficulty = Ascending<ChapterDifficultyConfig>("difficulty", static entry => entry.startWave);
        bg = Ascending<ChapterBgConfig>("bg", static entry => entry.startWave);
        FindEachOther();
        ReloadChapters();

        List<T> Ascending<T>(string key, Func<T, int> startWave) where T : NSObject, new() =>
            [.. parameters.objectListValue<T>(key).OrderBy(startWave)];
    }

    /// <summary>Connects the chapters with the entries of the tables.</summary>
    protected virtual void ReloadChapters()
    {
        foreach (var chapter in configs.Values)
            (chapter as ChapterConfig)?.reload(this);
    }

    /// <summary>Connects the tables' entries, which refer to each other by id.</summary>
    private void FindEachOther()
    {
        foreach (var entry in shape.Values)
            entry.reload(this);
        foreach (var entry in timeline.Values)
            entry.reload(this);
        foreach (var entry in timelineSeg)
            entry.reload(this);
        foreach (var entry in group.Values)
            entry.reload(this, timelineSeg);
        foreach (var entry in wave.Values)
            entry.reload(this);
    }
}
