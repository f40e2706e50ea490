/*
 * Runs one group of foes through Prepare, Stay, Over and Clear. The constructor builds the rows of
 * timelines, start hooks them up, and reset enters Prepare, where one row is drawn; update then
 * drives that row alone. The timelines ask for their foes through
 * HouseBornTimeline_CreateFoeAction, so group and timeline each keep a list of them. Assigning
 * status leads to the matching branch of EnterPhase, from which finishAction and clearAction are
 * called. stop drops the callbacks, so they have to be set again before a further run.
 */
namespace Game.Battle;

/// <summary>A group of foes in a running stage: one of its rows of timelines, drawn anew each time.</summary>
public sealed partial class ChapterGroupObject : ChapterBornObject
{
    /// <summary>
    /// Keyed by config.id, so timelines that share a formation leave one entry, and runStay draws
    /// it once.
    /// </summary>
    private readonly Dictionary<int, ChapterShapeObject> _shapeObjs = [];

    /// <summary>
    /// Set when a timeline finishes, but read only after the loop over the row, so the group does
    /// not change its phase while its timelines are being updated.
    /// </summary>
    private bool _needCheckOver;

    /// <param name="extraId">The number of the stage, or the level of the trial.</param>
    /// <param name="extraTimeline">The additional foes for bosses come, too.</param>
    public ChapterGroupObject(ChapterGroupConfig config, int extraId, bool extraTimeline)
    {
        this.config = config;
        // The additional timeline joins every row, so it comes whichever row is drawn. Null leaves
        // the rows as configured.
        var company = extraTimeline ? config.getTimelineSegConfig(extraId)?.timelineConfig : null;
        foreach (var row in config.timelineConfigs)
        {
            var made = new List<ChapterTimelineObject>();
            foreach (var line in company == null ? row : row.Append(company))
            {
                // The row is still growing here: made[^1] is the timeline before this one, while
                // allTimelineObjs holds the list itself and so shows the whole row in the end.
                made.Add(new ChapterTimelineObject(line)
                {
                    groupObj = this,
                    allTimelineObjs = made,
                    prevTimelineObj = made.Count > 0 ? made[^1] : null,
                    createFoeAction = HouseBornTimeline_CreateFoeAction,
                    finishAction = HouseBornTimeline_FinishAction,
                });
            }

            timelines.Add(made);
        }
    }

    /// <summary>The group has begun.</summary>
    public event Action? stayAction;

    public ChapterGroupConfig config { get; }

    public List<List<ChapterTimelineObject>> timelines { get; } = [];

    /// <summary>The row that was drawn.</summary>
    public List<ChapterTimelineObject>? curTimelines { get; private set; }

    public ChapterGroupObject? prevGroupObj { get; set; }

    public Func<FoeIns?, Foe?>? createFoeAction { get; set; }

    /// <summary>Called when all foes have come.</summary>
    public Action? finishAction { get; set; }

    /// <summary>Called when all foes are gone.</summary>
    public Action? clearAction { get; set; }

    /// <summary>Number of foes that will come, without additional ones.</summary>
    public int totalCount
    {
        get
        {
            var sum = 0;
            // Before the first draw, the first row is counted. Normal timelines of 4 and 6 foes
            // and one of 3 that is not normal give 10.
            foreach (var line in curTimelines ?? (timelines.Count > 0 ? timelines[0] : []))
                sum += line.config.isNormal ? line.totalCount : 0;
            return sum;
        }
    }

    public override bool isOver => status is ChapterGroupStatus.Over or ChapterGroupStatus.Clear;

    public ChapterGroupStatus status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    /// <summary>
    /// Made on first use, since an initializer could not refer to the instance method EnterPhase.
    /// </summary>
    private Phases<ChapterGroupStatus> Phase => field ??= new(EnterPhase);

    protected override ChapterBornObject? Previous => prevGroupObj;

    protected override int Planned => totalCount;

    /// <summary>
    /// True from Over on, when the foes have come, and thus later than stayAction, which is raised
    /// on entering Stay.
    /// </summary>
    protected override bool HasBegun => isOver;

    protected override bool IsGone => status == ChapterGroupStatus.Clear;

    public override void start()
    {
        _shapeObjs.Clear();
        ListenToFoes();
        Scope.Listen(prevGroupObj, it => it.stayAction += prevGroupStayAction);
        foreach (var line in timelines.SelectMany(static row => row))
        {
            // Both are set first, because the timeline's start already listens to prevGroupObj.
            line.mainNode = mainNode;
            line.prevGroupObj = prevGroupObj;
            line.start();
        }
    }

    public override void update(float dt)
    {
        switch (status)
        {
            case ChapterGroupStatus.Prepare:
                if (IsItsTurn(dt, config.type, config.relative, config.rate, config.foeCount))
                    status = ChapterGroupStatus.Stay;
                break;
            case ChapterGroupStatus.Stay:
                updateStay(dt);
                break;
            case ChapterGroupStatus.Over:
                // The timelines still need updates: on reaching Clear they send off their
                // isGroupCtrl foes, and the group waits for those as well.
                UpdateTimelines(dt);
                if (_foes.Count == 0)
                    status = ChapterGroupStatus.Clear;
                break;
        }
    }

    public override void stop()
    {
        // All rows were started, so all are stopped, not just the drawn one.
        foreach (var line in timelines.SelectMany(static row => row))
            line.stop();
        Scope.Clear();
        prevGroupObj = null;
        createFoeAction = null;
        stayAction = null;
        finishAction = null;
        clearAction = null;
        _shapeObjs.Clear();
    }

    /// <param name="currentWave">From 0.</param>
    public void reset(int currentWave)
    {
        // Entering Prepare draws the row. The timelines of all rows are then set to the wave,
        // drawn or not.
        status = ChapterGroupStatus.Prepare;
        foreach (var line in timelines.SelectMany(static row => row))
            line.reset(currentWave);
    }

    public Foe? HouseBornTimeline_CreateFoeAction(FoeIns? ins)
    {
        var foe = ins == null ? null : createFoeAction?.Invoke(ins);
        if (foe != null)
            addFoe(foe);
        return foe;
    }

    public void HouseBornTimeline_FinishAction() => _needCheckOver = true;

    public void prevGroupStayAction() => IsPreviousStay = true;

    public void addShapeObj(ChapterShapeObject shapeObj) => _shapeObjs[shapeObj.config.id] = shapeObj;

    public void removeShapeObj(ChapterShapeObject shapeObj) => _shapeObjs.Remove(shapeObj.config.id);

    private void runPreapre()
    {
        // The first group has nothing to wait for: its predecessor counts as begun, and
        // config.delay is skipped.
        IsPreviousStay = prevGroupObj == null;
        curTimelines = timelines.getRandomOne();
        _foes.Clear();
        timer.Start(prevGroupObj == null ? 0 : config.delay);
    }

    private void runStay()
    {
        foreach (var shape in _shapeObjs.Values)
            shape.reloadShape();
        stayAction?.Invoke();
    }

    private void updateStay(float dt)
    {
        UpdateTimelines(dt);
        if (!_needCheckOver)
            return;

        _needCheckOver = false;
        // One finished timeline is not enough, as others of the row may still have foes to bring.
        // The next one to finish raises the flag again.
        if (curTimelines!.TrueForAll(static line => line.isOver))
            status = ChapterGroupStatus.Over;
    }

    private void UpdateTimelines(float dt)
    {
        // No timeline joins or leaves a row while its stage runs, but the stage itself may end during this loop.
        for (var i = 0; i < curTimelines?.Count; i++)
            curTimelines[i].update(dt);
    }

    private void EnterPhase(ChapterGroupStatus phase)
    {
        switch (phase)
        {
            case ChapterGroupStatus.Prepare:
                runPreapre();
                break;
            case ChapterGroupStatus.Stay:
                runStay();
                break;
            case ChapterGroupStatus.Over:
                finishAction?.Invoke();
                break;
            case ChapterGroupStatus.Clear:
                clearAction?.Invoke();
                break;
        }
    }
}

public enum ChapterGroupStatus
{
    /// <summary>
    /// update has no case for this, so a group does nothing before reset.
    /// </summary>
    None = 0,

    /// <summary>The group waits for its turn.</summary>
    Prepare = 1,

    /// <summary>The foes come.</summary>
    Stay = 2,

    /// <summary>All foes have come.</summary>
    Over = 3,

    /// <summary>All foes are gone.</summary>
    Clear = 4,
}
