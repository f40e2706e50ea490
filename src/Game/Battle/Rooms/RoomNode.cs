namespace Game.Battle;

/// <summary>
/// Holds the place that is on screen and brings the next one: one stage on, with the new place lying on top of the old one while
/// everything slides down; up through many floors when the hero breaks through; or back down when he begins anew.
/// </summary>
public class RoomNode : UnitContactNode
{
    public const string template = "RoomNode";

    private const int FewestFloors = 5;

    private StatusObject? _statusObject;

    /// <summary>The next place is about to be called by its name.</summary>
    public event Action? bgPrepareEvent;

    public event Action? bgArrivedEvent;

    public event Action? bgOverEvent;

    public RoomBgNode? bgNode { get; private set; }

    /// <summary>Waits on top until the hero goes there.</summary>
    public RoomBgNode? nextBgNode { get; private set; }

    /// <summary>The places that the next floors show, from the hero on.</summary>
    public List<ChapterBgConfig> bgIds { get; } = [];

    /// <summary>From the lowest to the highest.</summary>
    public List<RoomBgNode> breakthroughBgNodes { get; } = [];

    /// <summary>From the highest to the lowest.</summary>
    public List<RoomBgNode> resetBgNodes { get; } = [];

    /// <summary>How high all floors are together.</summary>
    public float bgNodeHeight { get; private set; }

    /// <summary>Where a breakthrough or a new beginning leads.</summary>
    public int aimStage { get; private set; }

    public Rect cameraRect { get; set; }

    /// <summary>One of <see cref="RoomBgStatus"/>.</summary>
    public int baseStatus
    {
        get => _statusObject?.status ?? RoomBgStatus.None;
        set => _statusObject!.status = value;
    }

    public EducationData mainData => unit!.mainData;

    public BattleObject battleObject => unit!.battleObject;

    public BattleScene battleScene => unit!.battleScene;

    public void startBg()
    {
        _statusObject = new StatusObject();
        var enter = _statusObject.statusActions;
        enter[RoomBgStatus.Prepare] = () => Wait(1 / 3f);
        enter[RoomBgStatus.Stay] = runStayAction;
        enter[RoomBgStatus.StayOver] = runStayOverAction;
        enter[RoomBgStatus.Over] = () => bgOverEvent?.Invoke();
        enter[RoomBgStatus.BreakthroughPrepare] = runBreakthroughPrepareAction;
        enter[RoomBgStatus.BreakthroughStay] = () => Rise(1.5f);
        enter[RoomBgStatus.BreakthroughOver] = () => Arrive(breakthroughBgNodes);
        enter[RoomBgStatus.ResetPrepare] = runResetPrepareAction;
        enter[RoomBgStatus.Reset] = runResetAction;
        enter[RoomBgStatus.ResetOver] = runResetOverAction;

        var update = _statusObject.updateActions;
        update[RoomBgStatus.Prepare] = dt => GoOnAfterWait(dt, RoomBgStatus.Stay);
        update[RoomBgStatus.StayOver] = dt => GoOnAfterWait(dt, RoomBgStatus.Over);
        update[RoomBgStatus.BreakthroughPrepare] = dt => GoOnAfterWait(dt, RoomBgStatus.BreakthroughStay);
        update[RoomBgStatus.ResetPrepare] = dt => GoOnAfterWait(dt, RoomBgStatus.Reset);

        battleObject.bgWaveOverEvent += bgWaveOverEvent;
        battleObject.heroJumpEvent += heroJumpEvent;
        battleObject.breakthroughAnimeOverEvent += breakthroughAnimeOverEvent;
        battleObject.breakthroughOverEvent += breakthroughOverEvent;
        battleObject.resetPrepareEvent += resetPrepareEvent;
        mainData.breakthroughStartEvent += breakthroughStartEvent;
    }

    public void stopBg()
    {
        mainData.breakthroughStartEvent -= breakthroughStartEvent;
        battleObject.resetPrepareEvent -= resetPrepareEvent;
        battleObject.breakthroughOverEvent -= breakthroughOverEvent;
        battleObject.breakthroughAnimeOverEvent -= breakthroughAnimeOverEvent;
        battleObject.heroJumpEvent -= heroJumpEvent;
        battleObject.bgWaveOverEvent -= bgWaveOverEvent;
        ForgetChange();
        _statusObject = null;
        bgPrepareEvent = bgArrivedEvent = bgOverEvent = null;
    }

    public void updateBg(float dt) => _statusObject?.update(dt);

    /// <summary>Shows the place of the current stage.</summary>
    public void reloadBg() => reloadBg(battleObject.stageObj?.bg ?? ChapterBgConfig.DefaultBg);

    public void reloadBg(ChapterBgConfig bgCfg)
    {
        ForgetChange();
        bgNode?.removeFromParent();
        bgNode = createBg(bgCfg);
    }

    public void removeBg()
    {
        if (bgNode != null)
            bgNode.bgConfig = null;
    }

    /// <param name="forceSprite">Pictures only.</param>
    public RoomBgNode createBg(ChapterBgConfig bgConfig, bool forceSprite = false)
    {
        var made = unit!.createUnitNode<RoomBgNode>(RoomBgNode.template, RoomBgNode.template);
        addChild(made);
        made.xy = Vector2.Zero;
        made.forceSprite = forceSprite;
        made.cameraRect = cameraRect;
        made.bgConfig = bgConfig;
        return made;
    }

    /// <summary>The animation that leads back to the beginning has ended.</summary>
    public void resetOverEvent()
    {
        if (baseStatus == RoomBgStatus.Reset)
            baseStatus = RoomBgStatus.ResetOver;
    }

    /// <summary>A stage is won. If the next one has a place of its own, that lies ready on top from now on.</summary>
    private void bgWaveOverEvent()
    {
        if (battleObject.chapterConfig?.getChangeBgConfig(battleObject.currentStageId) == null)
            return;

        nextBgNode?.removeFromParent();
        nextBgNode = createBg(battleObject.stageObj.bg);
        nextBgNode.xy = new Vector2(0, bgNode!.height);
    }

    private void heroJumpEvent()
    {
        if (nextBgNode != null)
            baseStatus = RoomBgStatus.Prepare;
    }

    private void breakthroughStartEvent(int aimStage)
    {
        var from = this.aimStage;
        this.aimStage = aimStage;
        if (baseStatus != RoomBgStatus.BreakthroughStay)
        {
            baseStatus = RoomBgStatus.BreakthroughPrepare;
            return;
        }

        // He is still on his way up and gets further than he thought.
        AddFloors(breakthroughBgNodes, from, aimStage, PlaceOf(aimStage), 1);
        Rise(4 / 3f);
    }

    private void breakthroughAnimeOverEvent()
    {
        if (breakthroughBgNodes.Count > 0)
            breakthroughBgNodes[^1].hideBoom();
    }

    private void breakthroughOverEvent()
    {
        if (baseStatus == RoomBgStatus.BreakthroughStay)
            baseStatus = RoomBgStatus.BreakthroughOver;
    }

    private void resetPrepareEvent(int resetStage)
    {
        aimStage = mainData.getResetTargetStage(battleObject.stageObj.currentStage);
        baseStatus = RoomBgStatus.ResetPrepare;
    }

    private void runStayAction()
    {
        INodeAction.stopAllActions(this);
        var end = xy - new Vector2(0, nextBgNode!.height);
        var slide = INodeAction.createSequence(this);
        slide.Append(Move(end - Vector2.UnitY, 2 / 3f, Ease.InOutSine));
        slide.Call(() => bgArrivedEvent?.Invoke());
        slide.Append(Move(end, 0.2f, Ease.InOutSine));
        slide.Call(() =>
        {
            if (baseStatus == RoomBgStatus.Stay)
                baseStatus = RoomBgStatus.StayOver;
        });
        INodeAction.runCallbackByDuration(this, 1 / 6f, () => bgPrepareEvent?.Invoke());
    }

    private void runStayOverAction()
    {
        Wait(1);
        Arrive(nextBgNode!);
        nextBgNode = null;
    }

    private void runBreakthroughPrepareAction()
    {
        Wait(1 / 3f);
        RemoveFloors(breakthroughBgNodes);
        AddFloors(breakthroughBgNodes, battleObject.displayStage, aimStage, PlaceOf(aimStage), 1);
    }

    private void runResetPrepareAction()
    {
        Wait(1 / 6f);
        RemoveFloors(resetBgNodes);
        AddFloors(resetBgNodes, aimStage, battleObject.displayStage, battleObject.stageObj.bg, -1);
    }

    private void runResetAction()
    {
        INodeAction.stopAllActions(this);
        var end = xy + new Vector2(0, bgNodeHeight);
        var fall = INodeAction.createSequence(this);
        fall.Append(Move(xy - new Vector2(0, 3), 1.4666667f, Ease.Bezier(0.3f, 0, 0.25f, 1)));
        fall.Append(Move(end + Vector2.UnitY, Math.Min((resetBgNodes.Count - 1) * 0.53333336f, 1.6f), Ease.InOutSine));
        fall.Call(() => bgArrivedEvent?.Invoke());
        fall.Append(Move(end, 0.8f, Ease.InOutSine));
        fall.Call(resetOverEvent);
    }

    private void runResetOverAction()
    {
        Arrive(resetBgNodes);
        baseStatus = RoomBgStatus.Over;
    }

    /// <summary>Everything sinks while the hero goes up.</summary>
    private void Rise(float seconds)
    {
        INodeAction.stopAllActions(this);
        var rise = INodeAction.createSequence(this);
        rise.Append(Move(new Vector2(0, -1.5f - bgNodeHeight), seconds, Ease.OutSine));
        rise.Append(Move(new Vector2(0, -bgNodeHeight), 0.6f, Ease.InOutSine));
    }

    /// <summary>
    /// Puts a floor for each place between two stages on top of what is there, or below it. Few places come again and again.
    /// </summary>
    /// <param name="fallback">For when no place begins between the two.</param>
    /// <param name="up">1 or -1.</param>
    private void AddFloors(List<RoomBgNode> floors, int beginStage, int endStage, ChapterBgConfig fallback, int up)
    {
        var places = battleObject.chapterConfig?.getBgConfigs(beginStage, endStage) ?? [];
        if (places.Count == 0)
            places.Add(fallback);
        if (up < 0)
            places.Reverse();

        // However few there are, the last floor is the place where the fight goes on.
        bgIds.Clear();
        for (var left = Math.Max(places.Count, FewestFloors) - 1; left >= 0; left--)
            bgIds.Add(places[^(left % places.Count + 1)]);
        bgIds[^1] = PlaceOf(aimStage + 1);

        foreach (var place in bgIds)
        {
            var floor = createBg(place, forceSprite: true);
            floor.xy = new Vector2(0, up * (bgNode!.height + bgNodeHeight));
            bgNodeHeight += floor.height;
            floors.Add(floor);
        }
    }

    private void RemoveFloors(List<RoomBgNode> floors)
    {
        foreach (var floor in floors)
            floor.removeFromParent();
        floors.Clear();
        bgNodeHeight = 0;
    }

    private void Arrive(List<RoomBgNode> floors)
    {
        var last = floors[^1];
        last.removeBoom();
        floors.Remove(last);
        RemoveFloors(floors);
        Arrive(last);
    }

    /// <summary>The place takes the old one's, and nothing is seen to move.</summary>
    private void Arrive(RoomBgNode place)
    {
        bgNode?.removeFromParent();
        bgNode = place;
        INodeAction.stopAllActions(this);
        place.xy = xy = Vector2.Zero;
    }

    /// <summary>A new battle does not wait until the change that the last one began has ended.</summary>
    private void ForgetChange()
    {
        if (_statusObject != null)
            _statusObject.status = RoomBgStatus.None;
        INodeAction.stopAllActions(this);
        nextBgNode?.removeFromParent();
        nextBgNode = null;
        RemoveFloors(breakthroughBgNodes);
        RemoveFloors(resetBgNodes);
        xy = Vector2.Zero;
    }

    private ChapterBgConfig PlaceOf(int stage) => battleObject.chapterConfig?.getBgConfig(stage) ?? ChapterBgConfig.DefaultBg;

    private void Wait(float seconds) => _statusObject!.Wait(seconds);

    private void GoOnAfterWait(float dt, int next) => _statusObject!.GoOnAfterWait(dt, next);

    private Tween Move(Vector2 to, float seconds, Func<float, float> ease)
    {
        var move = INodeAction.moveTo(this, to, seconds);
        move.Ease = ease;
        return move;
    }
}
