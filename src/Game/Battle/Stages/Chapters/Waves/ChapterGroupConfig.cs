namespace Game.Battle;

/// <summary>Foes that belong together, and when they come.</summary>
public sealed partial class ChapterGroupConfig : NSConfigObject
{
    /// <summary>Rows of timelines. One row is drawn each time.</summary>
    [Read] public List<List<int>> timeline { get; private set; } = [];

    public List<List<ChapterTimelineConfig>> timelineConfigs { get; private set; } = [];

    [Read] public float delay { get; private set; }

    /// <summary>One of <see cref="ChapterFoeBornType"/>.</summary>
    public int type { get; private set; }

    /// <summary>The delay begins when the group before begins.</summary>
    [Read] public bool relative { get; private set; } = true;

    [Read] public float rate { get; private set; } = 0.5f;

    [Read] public float foeCount { get; private set; } = 1;

    /// <summary>Additional foes for bosses, in ascending order of their first stage.</summary>
    public List<ChapterTimelineSegConfig> timelineSeg { get; private set; } = [];

    private IEnumerable<ChapterTimelineConfig> All => timelineConfigs.SelectMany(static row => row);

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        type = ChapterFoeBornType.Types.GetValueOrDefault(parameters.stringValue("type", "clear")!);

    public void reload(ISimpleChapterConfigRoot configRoot, List<ChapterTimelineSegConfig> timelineSeg)
    {
        this.timelineSeg = timelineSeg;
        timelineConfigs = timeline.ConvertAll(row =>
        {
            var found = new List<ChapterTimelineConfig>();
            foreach (var id in row)
            {
                if (configRoot.timeline.TryGetValue(id, out var config))
                    found.Add(config);
                else
                    Log.Error($"bornTimeLine:{id} is null");
            }

            return found;
        });
    }

    /// <param name="wave">The number of the stage, or the level of the trial.</param>
    public ChapterTimelineSegConfig? getTimelineSegConfig(int wave) => timelineSeg.FindLast(entry => entry.startWave <= wave);

    public FoeConfig? getFoeConfig() => All.Select(static line => line.getFoeConfig()).FirstOrDefault(static foe => foe != null);

    public int getFoeCount() => All.Sum(static line => line.getFoeCount());

    /// <summary>Adds all foes whose health counts for the bar of a boss's stage.</summary>
    /// <param name="currentStage">From 0.</param>
    public void getTotalHealthFoeConfigs(List<FoeConfig> foes, int currentStage) => getFoeConfigs(foes, currentStage);

    public void getFoeConfigs(List<FoeConfig> foes, int currentStage)
    {
        foreach (var line in All)
        {
            if (line.isNormal)
                line.getFoeConfigs(foes, currentStage);
        }
    }
}
