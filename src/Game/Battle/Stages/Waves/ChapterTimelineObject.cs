/*
 * Brings the foes of one timeline in batches and follows them until they are gone. start hooks it
 * up to its neighbours and fetches its shape and team, reset plans the wave and enters Prepare,
 * and update moves it on from there. Batches come in Stay, with StayDelay as the pause between
 * them; in StayOver the timeline ends or, as a loop, waits for its foes to dwindle. EnterPhase may
 * itself assign the next status, so one assignment can pass through several phases. Events of
 * other timelines and groups can end it early.
 */
namespace Game.Battle;

/// <summary>A timeline in a running stage: brings its foes one batch after the other, and knows which of them are left.</summary>
public sealed partial class ChapterTimelineObject(ChapterTimelineConfig config) : ChapterBornObject
{
    private readonly List<FoeConfig> _planned = [];

    private int _currentCount;
    private float _currentInterval;
    private int stayDelayIndex;

    public event Action? stayAction;

    public event Action? clearAction;

    /// <summary>A copy of the settings for this object alone.</summary>
    public ChapterTimelineConfig config { get; } = (ChapterTimelineConfig)config.copy();

    /// <summary>Number of foes that will come, including those whom some of them summon at once.</summary>
    public int totalCount { get; private set; }

    /// <summary>Number of places to fill, including those that stay empty.</summary>
    public int count { get; private set; }

    public ChapterGroupObject groupObj { get; init; } = null!;

    public ChapterGroupObject? prevGroupObj { get; set; }

    public ChapterTimelineObject? prevTimelineObj { get; set; }

    /// <summary>All timelines of the same row.</summary>
    public List<ChapterTimelineObject> allTimelineObjs { get; init; } = [];

    public ChapterShapeObject? shapeObj { get; private set; }

    public ChapterTeamObject? teamObj { get; private set; }

    public Func<FoeIns?, Foe?>? createFoeAction { get; set; }

    public Action? finishAction { get; set; }

    public override bool isOver => status is ChapterTimelineStatus.Over or ChapterTimelineStatus.Clear;

    /// <summary>
    /// Counts places, not foes: empty places and foes that could not be created use up the number,
    /// too.
    /// </summary>
    public bool isCountOver => _currentCount >= count;

    /// <summary>
    /// The last entry repeats: with 2 and 5 the pauses are 2, 5, 5 and so on. The list must not be
    /// empty.
    /// </summary>
    public float currentStayDelay => config.stayDelay[Math.Min(stayDelayIndex, config.stayDelay.Count - 1)];

    public ChapterTimelineStatus status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    private Phases<ChapterTimelineStatus> Phase => field ??= new(EnterPhase);

    protected override ChapterBornObject? Previous => prevTimelineObj;

    protected override int Planned => totalCount;

    /// <summary>
    /// Compares by number, so the order of the enum's values matters here.
    /// </summary>
    protected override bool HasBegun => status >= ChapterTimelineStatus.StayDelay;

    protected override bool IsGone => status == ChapterTimelineStatus.Clear;

    /// <summary>The timelines that have to be over before one with <see cref="ChapterTimelineOverType.allClear"/> ends.</summary>
    private IEnumerable<ChapterTimelineObject> Others =>
        allTimelineObjs.Where(static line => line.config.overType != ChapterTimelineOverType.allClear);

    public override void start()
    {
        ListenToFoes();
        if (config.type == ChapterFoeBornType.nextStage)
            Scope.Listen(battleObject, it => it.foeUpdateNextStageEvent += foeUpdateNextStageEvent);
        else if (config.type == ChapterFoeBornType.stage)
            Scope.Listen(battleObject, it => it.foeChangeStageEvent += foeChangeStageEvent);
        Scope.Listen(prevTimelineObj, it =>
        {
            it.stayAction += prevTimelineStayAction;
            it.clearAction += prevTimelineClearAction;
        });
        Scope.Listen(prevGroupObj, it => it.clearAction += prevGroupClearAction);
        // Others leaves out the timelines with allClear, which would otherwise wait for each other
        // without end.
        foreach (var other in config.overType == ChapterTimelineOverType.allClear ? Others : [])
            Scope.Listen(other, it => it.clearAction += allTimelineClearAction);

        // The shape is fetched before the team, since a team may use it through timelineObj, as
        // ChapterTeam34Object does.
        shapeObj = battleObject.stageObj.addShapeObject(config);
        if (shapeObj != null)
            groupObj.addShapeObj(shapeObj);
        teamObj = battleObject.stageObj.addTeamObject(this);
    }

    public override void update(float dt)
    {
        switch (status)
        {
            case ChapterTimelineStatus.Prepare:
                if (IsItsTurn(dt, config.type, config.relative, config.rate, config.foeCount))
                    status = ChapterTimelineStatus.PrepareOver;
                break;
            case ChapterTimelineStatus.PrepareOver:
                // Only a timeline of type sequence still waits here; the other types begin on
                // entering the phase.
                if (timer.Passed(dt))
                    BeginWithBatch();
                break;
            case ChapterTimelineStatus.Stay:
                updateStay(dt);
                break;
            case ChapterTimelineStatus.StayDelay:
                if (timer.Passed(dt))
                    status = ChapterTimelineStatus.Stay;
                break;
            case ChapterTimelineStatus.StayOver:
                // Only a loop that was stopped by max stays here, as a full count leads straight
                // to Over. With min 2 it goes on when one foe is left.
                if (config.loop && _foes.Count < config.min)
                    status = ChapterTimelineStatus.StayDelay;
                break;
            case ChapterTimelineStatus.Over:
                // Foes with isGroupCtrl do not hold up the end; runClear sends them away. With no
                // foes left the test is true as well.
                if (_foes.TrueForAll(static foe => foe.ins is { isGroupCtrl: true }))
                    status = ChapterTimelineStatus.Clear;
                break;
        }
    }

    public override void stop()
    {
        if (shapeObj != null)
        {
            groupObj.removeShapeObj(shapeObj);
            battleObject.stageObj.removeShapeObject(shapeObj);
            shapeObj = null;
        }

        if (teamObj != null)
        {
            battleObject.stageObj.removeTeamObject(teamObj);
            teamObj = null;
        }

        Scope.Clear();
        prevTimelineObj = null;
        createFoeAction = null;
        finishAction = null;
        stayAction = null;
        clearAction = null;
    }

    /// <param name="currentWave">From 0.</param>
    public void reset(int currentWave)
    {
        count = config.CountFor(currentWave);
        _planned.Clear();
        config.getFoeConfigs(_planned, currentWave);
        totalCount = SummonedFoes.Expand(_planned, mainData).Sum(static foe => foe.basic.count);
        // Done by hand when the timeline is in Prepare already, so that the reset does not depend
        // on entering the same phase again.
        if (status == ChapterTimelineStatus.Prepare)
            runPreapre();
        status = ChapterTimelineStatus.Prepare;
    }

    /// <param name="foeId">0 leaves a place empty.</param>
    /// <param name="index">The foe's place within its batch.</param>
    public void createFoeById(int foeId, int index)
    {
        // The group's handler answers null with null, so nobody comes, yet updateStay counts the
        // place. An unknown id ends the same way.
        if (foeId == 0)
            createFoeAction?.Invoke(null);
        else if (mainData.getFoeConfig(foeId) is { } foeConfig)
            createFoeByConfig(foeConfig, index);
    }

    public void createFoeByConfig(FoeConfig con, int index) => createFoe(new FoeIns
    {
        foeConfig = con,
        foeIndex = index,
        shapeObj = shapeObj,
        teamObj = teamObj,
        mainTimeline = config.mainTimeline,
        isSummon = !config.isNormal,
    });

    /// <summary>Creates a foe. If that fails, its place stays empty.</summary>
    public void createFoe(FoeIns ins)
    {
        // Caught here so that the rest of the batch still comes and updateStay reaches its end.
        try
        {
            if (createFoeAction?.Invoke(ins) is { } foe)
                addFoe(foe);
        }
        catch (Exception error)
        {
            BattleFaults.Report($"foe {ins.foeConfig.id}", error);
        }
    }

    public override void addFoe(Foe foe)
    {
        // Adding a foe twice would also hook the team's handlers to it twice.
        if (_foes.Contains(foe))
            return;

        base.addFoe(foe);
        shapeObj?.addFoe(foe);
        teamObj?.addFoe(foe);
    }

    public override void removeFoe(Foe foe)
    {
        // Foes that are not of this timeline stop here, so their removal does not reach its shape
        // and team.
        if (!_foes.Remove(foe))
            return;

        shapeObj?.removeFoe(foe);
        teamObj?.removeFoe(foe);
    }

    public void foeChangeStageEvent(Foe foe)
    {
        // A foe without ins compares as false and starts nothing.
        if (status == ChapterTimelineStatus.Prepare && foe.ins?.stage >= config.stage)
            status = ChapterTimelineStatus.PrepareOver;
    }

    public void foeUpdateNextStageEvent(Foe foe)
    {
        if (status == ChapterTimelineStatus.Prepare && foe.ins?.nextStage >= config.stage)
            status = ChapterTimelineStatus.PrepareOver;
    }

    public void prevTimelineStayAction() => IsPreviousStay = true;

    public void prevTimelineClearAction()
    {
        if (config.overType == ChapterTimelineOverType.preClear)
            EndWithItsFoes();
    }

    public void prevGroupClearAction()
    {
        // Unlike with preClear, the foes stay alive: no more come, and Clear follows when those
        // without isGroupCtrl are gone.
        if (config.overType == ChapterTimelineOverType.preGroupClear && !isOver)
            status = ChapterTimelineStatus.Over;
    }

    public void allTimelineClearAction()
    {
        if (config.overType == ChapterTimelineOverType.allClear && Others.All(static line => line.isClear))
            EndWithItsFoes();
    }

    private void EndWithItsFoes()
    {
        foreach (var foe in _foes.ToArray())
        {
            if (!foe.active)
                continue;

            if (foe.ins is { } ins)
                ins.nextStateType = ins.deathStateType;
            foe.enterDeathState(true);
        }

        // Going back from Clear to Over would call finishAction a second time.
        if (!isOver)
            status = ChapterTimelineStatus.Over;
    }

    private void runPreapre()
    {
        stayDelayIndex = 0;
        IsPreviousStay = prevTimelineObj == null;
        _foes.Clear();
        _currentCount = 0;
        timer.Start(config.realDelay);
    }

    private void runPreapreOver()
    {
        // The delay was already started in Prepare. A sequence starts it afresh, so that it counts
        // in full from its turn.
        if (config.type == ChapterFoeBornType.sequence)
            timer.Start(config.realDelay);
        else
            BeginWithBatch();
    }

    /// <summary>The first foes come at once, not after an interval.</summary>
    private void BeginWithBatch()
    {
        // Has to come first, because entering Stay sets _currentInterval to 0.
        status = ChapterTimelineStatus.Stay;
        _currentInterval = config.interval;
    }

    private void updateStay(float dt)
    {
        // With an interval of 2 and a pause of 3, the first batch comes at once and the next about
        // 5 later, as the interval starts anew after the pause.
        _currentInterval += dt;
        // While max holds a batch back, the interval keeps running, so the batch comes as soon as
        // there is room.
        if (_currentInterval < config.interval || config.needLimitFoe && _foes.Count >= config.max)
            return;

        _currentInterval = 0;
        // The team may change the points of the shape, so it goes before reloadPoint, which turns
        // them into places, and before the size of the batch is read.
        teamObj?.prepareCreate(shapeObj);
        shapeObj?.reloadPoint();
        var batch = shapeObj?.curPointConfigs.Count ?? config.count1;
        for (var i = 0; i < batch; i++)
        {
            var place = config.Place(_currentCount, config.foe.Count);
            if (place >= 0)
                createFoeById(config.foe[place], i);
            _currentCount++;
            // With a count of 5 and batches of 3, the second batch breaks off after two places. A
            // loop also breaks off within a batch once max foes are there.
            if (!isCountOver && (!config.loop || _foes.Count < config.max))
                continue;

            status = ChapterTimelineStatus.StayOver;
            return;
        }

        status = ChapterTimelineStatus.StayDelay;
    }

    private void runStayDelay()
    {
        var rest = currentStayDelay;
        stayDelayIndex++;
        if (rest == 0)
            status = ChapterTimelineStatus.Stay;
        else
            timer.Start(rest);
    }

    private void runClear()
    {
        // The loop runs over a copy, as a leaving foe may be taken out of _foes. These foes are
        // sent off before the listeners of clearAction hear of the end.
        foreach (var foe in _foes.ToArray())
        {
            if (foe.ins is { isGroupCtrl: true })
                foe.enterLeaveState();
        }

        clearAction?.Invoke();
    }

    private void EnterPhase(ChapterTimelineStatus phase)
    {
        switch (phase)
        {
            case ChapterTimelineStatus.Prepare:
                runPreapre();
                break;
            case ChapterTimelineStatus.PrepareOver:
                runPreapreOver();
                break;
            case ChapterTimelineStatus.Stay:
                _currentInterval = 0;
                // Raised again after each pause. prevTimelineStayAction only sets a flag, so the
                // repeats change nothing there.
                stayAction?.Invoke();
                break;
            case ChapterTimelineStatus.StayDelay:
                runStayDelay();
                break;
            case ChapterTimelineStatus.StayOver:
                if (isCountOver)
                    status = ChapterTimelineStatus.Over;
                break;
            case ChapterTimelineStatus.Over:
                finishAction?.Invoke();
                break;
            case ChapterTimelineStatus.Clear:
                runClear();
                break;
        }
    }
}
