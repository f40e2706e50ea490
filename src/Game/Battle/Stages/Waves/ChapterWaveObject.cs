namespace Game.Battle;

/// <summary>
/// The foes of a running stage, group by group. Tells when all have come. The stage itself checks whether they are gone.
/// </summary>
public sealed partial class ChapterWaveObject : EducationObject
{
    private bool _needCheckOver;
    private int _deathIndex;

    /// <param name="extraId">The number of the stage, or the level of the trial.</param>
    /// <param name="extraTimeline">The additional foes for bosses come, too.</param>
    public ChapterWaveObject(ChapterWaveConfig config, int extraId, bool extraTimeline)
    {
        this.config = config;
        foreach (var groupConfig in config.groupConfigs)
        {
            groups.Add(new ChapterGroupObject(groupConfig, extraId, extraTimeline)
            {
                createFoeAction = HouseBornTimeline_CreateFoeAction,
                finishAction = HouseBornTimeline_FinishAction,
                prevGroupObj = groups.Count > 0 ? groups[^1] : null,
            });
        }
    }

    public ChapterWaveConfig config { get; }

    public List<ChapterGroupObject> groups { get; } = [];

    /// <summary>All foes have come.</summary>
    public bool isOver { get; private set; }

    public Func<FoeIns, Foe?>? createFoeAction { get; set; }

    public Action? finishAction { get; set; }

    public int totalCount => groups.Sum(static group => group.totalCount);

    public override void start()
    {
        foreach (var group in groups)
        {
            group.mainNode = mainNode;
            group.start();
        }
    }

    public override void update(float dt)
    {
        foreach (var group in groups)
            group.update(dt);
        if (isOver || !_needCheckOver)
            return;

        _needCheckOver = false;
        if (!groups.TrueForAll(static group => group.isOver))
            return;

        isOver = true;
        finishAction?.Invoke();
    }

    public override void stop()
    {
        foreach (var group in groups)
            group.stop();
        createFoeAction = null;
        finishAction = null;
    }

    /// <param name="currentWave">From 0.</param>
    public void reset(int currentWave)
    {
        _deathIndex = 0;
        isOver = false;
        foreach (var group in groups)
            group.reset(currentWave);
    }

    public Foe? HouseBornTimeline_CreateFoeAction(FoeIns? ins) => ins == null ? null : createFoeAction?.Invoke(ins);

    public void HouseBornTimeline_FinishAction() => _needCheckOver = true;
}
