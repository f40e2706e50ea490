namespace Game.Battle;

/// <summary>Foes that come one after another, or in batches.</summary>
public sealed partial class ChapterTimelineConfig : NSConfigObject
{
    /// <summary>In ascending order of the stage from which they count.</summary>
    public List<ChapterCountConfig> counts { get; private set; } = [];

    /// <summary>Number of foes, unless <see cref="counts"/> has one for the stage.</summary>
    [Read] public int count { get; private set; }

    /// <summary>Number of foes at once. With a shape, one foe comes at each of its points.</summary>
    [Read] public int count1 { get; private set; } = 1;

    /// <summary>Seconds between two batches.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>One of <see cref="ChapterTimelineFoeType"/>.</summary>
    [Read] public string foeType { get; private set; } = ChapterTimelineFoeType.seq;

    /// <summary>One of <see cref="ChapterTimelineOverType"/>.</summary>
    [Read] public string overType { get; private set; } = ChapterTimelineOverType.normal;

    /// <summary>The foes' ids; 0 leaves a place empty.</summary>
    [Read] public List<int> foe { get; private set; } = [];

    public List<FoeConfig> foeConfigs { get; private set; } = [];

    public float delay { get; private set; }

    public float realDelay { get; set; }

    /// <summary>No more foes come while <see cref="max"/> of them are alive.</summary>
    [Read] public bool needLimitFoe { get; private set; }

    public int max { get; private set; }

    public int min { get; private set; }

    [Read] public float rate { get; private set; } = 0.5f;

    [Read] public float foeCount { get; private set; } = 1;

    [Read] public int stage { get; private set; }

    /// <summary>One of <see cref="ChapterFoeBornType"/>.</summary>
    public int type { get; private set; }

    /// <summary>The delay begins when the timeline before begins.</summary>
    [Read] public bool relative { get; private set; }

    [Read] public int shape { get; private set; }

    [Read] public int team { get; private set; }

    /// <summary>Keeps between <see cref="min"/> and <see cref="max"/> foes alive until all have come.</summary>
    [Read] public bool loop { get; private set; }

    [Read("main")] public bool mainTimeline { get; private set; }

    /// <summary>Seconds of pause after each batch. The last entry serves all further batches.</summary>
    public List<float> stayDelay { get; private set; } = [0];

    public ChapterShapeConfig? shapeConfig { get; private set; }

    public ChapterTeamConfig? teamConfig { get; private set; }

    public bool isNormal => overType == ChapterTimelineOverType.normal;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        counts = [.. parameters.objectListValue<ChapterCountConfig>("counts").OrderBy(static entry => entry.startWave)];
        FindFoes();
        realDelay = delay = parameters.floatValue("delay");
        max = parameters.intValue("max", count);
        min = parameters.intValue("min", max);
        type = ChapterFoeBornType.Types.GetValueOrDefault(parameters.stringValue("type", "clear")!);
        stayDelay = parameters.adaptedFloatListValue("stayDelay");
        if (stayDelay.Count == 0)
            stayDelay = [0];
    }

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        shapeConfig = configRoot.shape.GetValueOrDefault(shape);
        teamConfig = configRoot.team.GetValueOrDefault(team);
    }

    /// <param name="wave">From 1.</param>
    public ChapterCountConfig? getCountConfig(int wave) => counts.FindLast(entry => entry.startWave <= wave);

    /// <summary>Number of foes that the timeline brings to a stage.</summary>
    /// <param name="currentWave">From 0.</param>
    public int CountFor(int currentWave) => getCountConfig(currentWave + 1)?.count ?? count;

    public FoeConfig? getFoeConfig() => foeConfigs.Count > 0 ? foeConfigs[0] : null;

    public int getFoeCount() => count;

    /// <summary>Adds an entry for each foe that the timeline brings to a stage.</summary>
    /// <param name="currentWave">From 0.</param>
    public void getFoeConfigs(List<FoeConfig> foes, int currentWave)
    {
        for (var i = 0; i < CountFor(currentWave); i++)
        {
            if (Place(i, foeConfigs.Count) is var place and >= 0)
                foes.Add(foeConfigs[place]);
        }
    }

    /// <summary>
    /// The place in a list of foes from which the foe number <paramref name="index"/> is taken; below 0 for none.
    /// </summary>
    public int Place(int index, int length) => foeType switch
    {
        _ when length == 0 => -1,
        ChapterTimelineFoeType.seq => Math.Min(index, length - 1),
        ChapterTimelineFoeType.loop => index % length,
        _ => -1,
    };

    private void FindFoes()
    {
        foeConfigs = [];
        foreach (var id in foe)
        {
            if (id == 0)
                continue;

            if (FoeDataHandler.Instance.configRoot?.getConfig(id) is { } config)
                foeConfigs.Add(config);
            else
                Log.Error("找不到小怪：" + id);
        }
    }
}
