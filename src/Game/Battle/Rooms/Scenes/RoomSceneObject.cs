using EducationUI;

namespace Game.Battle;

/// <summary>
/// A scene that an ability shows over the room, with its own background and ground. The ability makes it appear, change, change
/// back and fade out. All its layers are copies of one figure with different animations: "bg" for the background, "g" for the
/// ground.
/// </summary>
public class RoomSceneObject : NSObject
{
    private const float FadeTime = 1;
    private const float ShakeGap = 1;

    private StatusObject<RoomSceneNodeStatus> _statusObject = new();
    private float _shakeDelay;
    private bool _statusVisible;
    private bool _priorityVisible;

    /// <summary>For callbacks about a change of the scene. The scene never calls them itself; it removes them when it stops.</summary>
    public Action? changeBgAction { get; set; }

    public Action? changeBgBackAction { get; set; }

    /// <summary>The room.</summary>
    public Unit unit { get; set; } = null!;

    /// <summary>The scene's name, which is also the key of its figure.</summary>
    public string saName { get; set; } = "";

    public int priority { get; set; }

    public RoomSceneNode? sceneNode { get; private set; }

    public CCNode mgContainer { get; private set; } = null!;

    public SkeletonAnimation bgSa { get; private set; } = null!;

    public SkeletonAnimation groundSa { get; private set; } = null!;

    /// <summary>The middle of the field, which is the origin of all layers.</summary>
    public Vector2 originXY { get; private set; }

    /// <summary>Whether the scene has ended, so that the room can store it.</summary>
    public bool deleteLater { get; private set; }

    public RoomSceneNodeStatus baseStatus
    {
        get => _statusObject.status;
        set => _statusObject.status = value;
    }

    public bool changedBg => baseStatus is >= RoomSceneNodeStatus.Change and <= RoomSceneNodeStatus.ChangeBack;

    public bool canChangeBg => baseStatus is RoomSceneNodeStatus.Prepare or RoomSceneNodeStatus.Stay;

    /// <summary>Whether the scene's phase makes it visible.</summary>
    public bool statusVislble
    {
        get => _statusVisible;
        set
        {
            if (_statusVisible == value)
                return;

            _statusVisible = value;
            updateVisible();
        }
    }

    /// <summary>Whether no scene with a higher priority hides this one.</summary>
    public bool priorityVislble
    {
        get => _priorityVisible;
        set
        {
            if (_priorityVisible == value)
                return;

            _priorityVisible = value;
            updateVisible();
        }
    }

    public bool visible { get; private set; }

    public BattleObject battleObject => unit.battleObject;

    public BattleScene battleScene => unit.battleScene;

    public Hero hero => battleObject.hero;

    public EducationNode educationNode => battleObject.mainNode;

    /// <summary>How much the middle layers lag behind when the camera moves, as a share of its movement.</summary>
    public virtual float mgContainerMoveRate => 0;

    protected Dictionary<RoomSceneNodeStatus, Action<RoomSceneNodeStatus>> leaveActions => _statusObject.leaveActions;

    /// <summary>Creates the scene's layers. The room calls it once.</summary>
    public virtual void start()
    {
        _statusVisible = _priorityVisible = visible = true;
        startStatus();
        startNode();
        _shakeDelay = ShakeGap;
    }

    public virtual void stop()
    {
        stopNode();
        stopStatus();
    }

    public virtual void update(float dt)
    {
        _statusObject.update(dt);
        _shakeDelay -= dt;
        updateMgContainerPos();
    }

    /// <summary>Makes the scene appear.</summary>
    public void preapre()
    {
        deleteLater = false;
        baseStatus = RoomSceneNodeStatus.Prepare;
    }

    public void changeBg() => baseStatus = RoomSceneNodeStatus.Change;

    public virtual void changeBack()
    {
        if (changedBg)
            baseStatus = RoomSceneNodeStatus.ChangeBack;
    }

    /// <param name="anime">Whether the scene fades out; otherwise it disappears at once.</param>
    public void exit(bool anime = true) => baseStatus = anime ? RoomSceneNodeStatus.StayOver : RoomSceneNodeStatus.Over;

    /// <summary>Shakes the background, at most once a second.</summary>
    public void runBgShakeAction()
    {
        if (_shakeDelay > 0)
            return;

        INodeAction.runDeadWeakShakeAction2(bgSa, originXY);
        _shakeDelay = ShakeGap;
    }

    protected virtual void startNode()
    {
        originXY = battleObject.edge.moveRect.Center;
        sceneNode = unit.createUnitNode<RoomSceneNode>(RoomSceneNode.template, RoomSceneNode.template);
        ((Room)unit).roomNode!.scenery.addChild(sceneNode);
        sceneNode.xy = Vector2.Zero;

        mgContainer = CCNode.node();
        sceneNode.addChild(mgContainer);
        mgContainer.xy = Vector2.Zero;
        updateMgContainerPos();

        bgSa = addLayer(mgContainer, SortingLayer.Background, 100);
        groundSa = addLayer(sceneNode, SortingLayer.Ground, 1);
    }

    protected virtual void stopNode()
    {
        bgSa.removeFromParent();
        groundSa.removeFromParent();
        sceneNode?.removeFromParent();
        sceneNode = null;
    }

    protected virtual void showNode() => sceneNode!.visible = true;

    protected virtual void hideNode() => sceneNode!.visible = false;

    protected virtual void startStatus()
    {
        _statusObject = new StatusObject<RoomSceneNodeStatus>();
        var enter = _statusObject.statusActions;
        enter[RoomSceneNodeStatus.Prepare] = runPrepareAction;
        enter[RoomSceneNodeStatus.Stay] = runStayAction;
        enter[RoomSceneNodeStatus.Change] = runChangeAction;
        enter[RoomSceneNodeStatus.ChangeBack] = runChangeBackAction;
        enter[RoomSceneNodeStatus.StayOver] = runStayOverAction;
        enter[RoomSceneNodeStatus.Over] = runOverAction;

        var update = _statusObject.updateActions;
        update[RoomSceneNodeStatus.Prepare] = updatePrepareAction;
        update[RoomSceneNodeStatus.Change] = updateChangeAction;
        update[RoomSceneNodeStatus.ChangeStay] = updateChangeStayAction;
        update[RoomSceneNodeStatus.StayOver] = updateStayOverAction;
    }

    protected virtual void runPrepareAction()
    {
        Wait(bgSa.setAnimation("bg1", false));
        groundSa.setAnimation("g1", false);
        ShowOpacity(1);
    }

    protected virtual void runStayAction()
    {
        bgSa.setAnimation("bg3", true);
        groundSa.setAnimation("g3", true);
    }

    protected virtual void runChangeAction()
    {
        Wait(bgSa.setAnimation("bg2", false));
        groundSa.setAnimation("g2", false);
    }

    protected virtual void runChangeBackAction() => baseStatus = RoomSceneNodeStatus.Stay;

    protected virtual void runStayOverAction() => Wait(FadeTime);

    protected virtual void runOverAction() => deleteLater = true;

    protected virtual void updatePrepareAction(float dt) => GoOn(dt, RoomSceneNodeStatus.Stay);

    protected virtual void updateChangeAction(float dt) => GoOn(dt, RoomSceneNodeStatus.ChangeStay);

    protected virtual void updateChangeStayAction(float dt) { }

    protected virtual void updateStayOverAction(float dt)
    {
        GoOn(dt, RoomSceneNodeStatus.Over);
        ShowOpacity(1 - _statusObject.Clock.Progress);
    }

    /// <summary>Sets the opacity of all layers. It is 1 except while the scene fades.</summary>
    protected virtual void ShowOpacity(float opacity)
    {
        bgSa.setAlpha(opacity);
        groundSa.setAlpha(opacity);
    }

    /// <summary>Adds another layer with the scene's own figure.</summary>
    protected SkeletonAnimation addLayer(CCNode parent, string layer, int order) => addFigure(saName, parent, layer, order, originXY);

    /// <summary>Adds a figure that belongs to no unit.</summary>
    protected internal static SkeletonAnimation addFigure(string key, CCNode parent, string layer, int order, Vector2 xy)
    {
        if (parent.PutFigure(key, xy, layer, order) is { } figure)
            return figure;

        var nothing = CCNode.node<SkeletonAnimation>(key);
        parent.addChild(nothing, layer, order);
        return nothing;
    }

    private void stopStatus()
    {
        _statusObject.clearAction();
        changeBgAction = changeBgBackAction = null;
    }

    private void updateVisible()
    {
        var now = _priorityVisible && _statusVisible;
        if (visible == now)
            return;

        visible = now;
        if (now)
            showNode();
        else
            hideNode();
    }

    private void updateMgContainerPos()
    {
        if (mgContainerMoveRate == 0 || educationNode.camera is not { } camera)
            return;

        var sight = sceneNode!.convertToNodeSpace(camera.Transform.Position).X;
        mgContainer.xy = new Vector2(mgContainerMoveRate * (sight - originXY.X), 0);
    }

    private void Wait(float seconds) => _statusObject.Clock.Start(seconds);

    private void GoOn(float dt, RoomSceneNodeStatus next) => _statusObject.GoOn(dt, next);
}
