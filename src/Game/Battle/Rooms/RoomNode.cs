namespace Game.Battle;

/// <summary>
/// Shows the current place and changes to the next one. After a stage, the next place lies on top of the old one and everything
/// slides down. In a breakthrough the hero goes up through many floors, and after a reset he goes back down.
/// </summary>
public class RoomNode : UnitContactNode
{
    public const string template = "RoomNode";

    private const int FewestFloors = 5;

    private readonly Scope scope = new();
    private StatusObject<RoomBgStatus>? _statusObject;

    /// <summary>Raised before the name of the next place is shown.</summary>
    public event Action? bgPrepareEvent;

    public event Action? bgArrivedEvent;

    public event Action? bgOverEvent;

    public RoomBgNode? bgNode { get; private set; }

    /// <summary>Holds the places, and the scenes over them.</summary>
    public CCNode scenery { get; private set; } = null!;

    /// <summary>The next place, which waits on top until the hero goes there.</summary>
    public RoomBgNode? nextBgNode { get; private set; }

    /// <summary>The places of the next floors, starting from the hero.</summary>
    public List<ChapterBgConfig> bgIds { get; } = [];

    /// <summary>The floors of a breakthrough, from the lowest to the highest.</summary>
    public List<RoomBgNode> breakthroughBgNodes { get; } = [];

    /// <summary>The floors of a reset, from the highest to the lowest.</summary>
    public List<RoomBgNode> resetBgNodes { get; } = [];

    /// <summary>The total height of all floors.</summary>
    public float bgNodeHeight { get; private set; }

    /// <summary>The stage to which a breakthrough or a reset leads.</summary>
    public int aimStage { get; private set; }

    public Rect cameraRect { get; set; }

    public RoomBgStatus baseStatus
    {
        get => _statusObject?.status ?? RoomBgStatus.None;
        set => _statusObject!.status = value;
    }

    public EducationData mainData => unit!.mainData;

    public BattleObject battleObject => unit!.battleObject;

    public BattleScene battleScene => unit!.battleScene;

    public void startBg()
    {
        scenery = CCNode.node();
        addChild(scenery);
        KeepSceneryLarge(1, 0);
        _statusObject = new StatusObject<RoomBgStatus>();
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
        update[RoomBgStatus.Prepare] = dt => GoOn(dt, RoomBgStatus.Stay);
        update[RoomBgStatus.StayOver] = dt => GoOn(dt, RoomBgStatus.Over);
        update[RoomBgStatus.BreakthroughPrepare] = dt => GoOn(dt, RoomBgStatus.BreakthroughStay);
        update[RoomBgStatus.ResetPrepare] = dt => GoOn(dt, RoomBgStatus.Reset);

        scope.Listen(battleObject, it =>
        {
            it.bgWaveOverEvent += bgWaveOverEvent;
            it.heroJumpEvent += heroJumpEvent;
            it.breakthroughAnimeOverEvent += breakthroughAnimeOverEvent;
            it.breakthroughOverEvent += breakthroughOverEvent;
            it.resetPrepareEvent += resetPrepareEvent;
        });
        scope.Listen(mainData, it => it.breakthroughStartEvent += breakthroughStartEvent);
    }

    public void stopBg()
    {
        scope.Clear();
        ForgetChange();
        _statusObject = null;
        bgPrepareEvent = bgArrivedEvent = bgOverEvent = null;
    }

    /// <summary>
    /// While the view steps back, only the fighters become smaller. The scenery is far away, so it stays as large on the screen, and its
    /// edges stay outside.
    /// </summary>
    /// <param name="distance">See <see cref="FollowCamera.Distance"/>.</param>
    /// <param name="middle">The place along the field that doesn't move meanwhile.</param>
    public void KeepSceneryLarge(float distance, float middle)
    {
        scenery.scale = distance;
        scenery.xy = new Vector2(middle * (1 - distance), 0);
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
        bgNode?.bgConfig = null;
    }

    /// <param name="forceSprite">Shows only pictures, even if the place has figures.</param>
    public RoomBgNode createBg(ChapterBgConfig bgConfig, bool forceSprite = false)
    {
        var made = unit!.createUnitNode<RoomBgNode>(RoomBgNode.template, RoomBgNode.template);
        scenery.addChild(made);
        made.xy = Vector2.Zero;
        made.forceSprite = forceSprite;
        made.cameraRect = cameraRect;
        made.bgConfig = bgConfig;
        return made;
    }

    /// <summary>Called when the reset's animation has ended.</summary>
    public void resetOverEvent()
    {
        if (baseStatus == RoomBgStatus.Reset)
            baseStatus = RoomBgStatus.ResetOver;
    }

    /// <summary>Called when a stage is won. If the next stage has another place, creates it on top of the current one.</summary>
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

        // The hero is still on his way up, and his goal has moved further up.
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

    /// <summary>Slides everything down while the hero goes up.</summary>
    private void Rise(float seconds)
    {
        INodeAction.stopAllActions(this);
        var rise = INodeAction.createSequence(this);
        rise.Append(Move(new Vector2(0, -1.5f - bgNodeHeight), seconds, Ease.OutSine));
        rise.Append(Move(new Vector2(0, -bgNodeHeight), 0.6f, Ease.InOutSine));
    }

    /// <summary>
    /// Adds a floor for each place between two stages, above or below what is there. If there are only a few places, they are
    /// repeated.
    /// </summary>
    /// <param name="fallback">The place to use if none begins between the two stages.</param>
    /// <param name="up">1 adds floors above, -1 below.</param>
    private void AddFloors(List<RoomBgNode> floors, int beginStage, int endStage, ChapterBgConfig fallback, int up)
    {
        var places = battleObject.chapterConfig?.getBgConfigs(beginStage, endStage) ?? [];
        if (places.Count == 0)
            places.Add(fallback);
        if (up < 0)
            places.Reverse();

        // Even with few floors, the last one must be the place where the fight goes on.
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

    /// <summary>Replaces the old place with the new one, at the same position on the screen.</summary>
    private void Arrive(RoomBgNode place)
    {
        bgNode?.removeFromParent();
        bgNode = place;
        INodeAction.stopAllActions(this);
        place.xy = xy = Vector2.Zero;
    }

    /// <summary>Ends a change that is still running, so that a new battle need not wait for it.</summary>
    private void ForgetChange()
    {
        _statusObject?.status = RoomBgStatus.None;
        INodeAction.stopAllActions(this);
        nextBgNode?.removeFromParent();
        nextBgNode = null;
        RemoveFloors(breakthroughBgNodes);
        RemoveFloors(resetBgNodes);
        xy = Vector2.Zero;
    }

    private ChapterBgConfig PlaceOf(int stage) => battleObject.chapterConfig?.getBgConfig(stage) ?? ChapterBgConfig.DefaultBg;

    private void Wait(float seconds) => _statusObject!.Clock.Start(seconds);

    private void GoOn(float dt, RoomBgStatus next) => _statusObject!.GoOn(dt, next);

    private Tween Move(Vector2 to, float seconds, Func<float, float> ease)
    {
        var move = INodeAction.moveTo(this, to, seconds);
        move.Ease = ease;
        return move;
    }
}
