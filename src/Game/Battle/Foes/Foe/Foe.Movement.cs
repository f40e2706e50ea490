using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// How a foe moves: either its state moves it step by step, or it finds its own way around others to a place that its state names
/// (<see cref="FoeMoveType"/>).
/// </summary>
public partial class Foe
{
    private const float LongestOutside = 5;
    private const float OutsideMargin = 0.1f;
    private const float TurnInterval = 0.2f;
    private const float ShortestStep = 0.0001f;
    private const float UsualStep = 0.02f;

    /// <summary>
    /// Share of its width that a foe keeps free of others. Props and cloth are wider than the body, so foes would hide each
    /// other.
    /// </summary>
    private const float RoomToBeSeen = 0.65f;

    private FoeMoveType _foeMoveType;
    private int _disableMoveCount;
    private bool _disableMove;
    private bool makesRoom;
    private float moveOutsideTime;
    private float _currentResetDirectionDelay;
    private PathAgent? agent;

    public event Action? beginMoveEvent;
    public event Action? endMoveEvent;

    public FoeMoveType foeMoveType
    {
        get => _foeMoveType;
        set
        {
            if (_foeMoveType == value)
                return;

            _foeMoveType = value;
            reloadPath();
            updateMoveVelocity();
        }
    }

    /// <summary>The foe slides out of others that overlap it, even while its state moves it.</summary>
    public bool MakesRoom
    {
        get => makesRoom;
        set
        {
            makesRoom = value;
            reloadPath();
        }
    }

    /// <summary>How many callers want the foe to stand still.</summary>
    public int disableMoveCount
    {
        get => _disableMoveCount;
        set
        {
            _disableMoveCount = value;
            disableMove = value > 0;
        }
    }

    public bool disableMove
    {
        get => _disableMove;
        set
        {
            if (_disableMove == value)
                return;

            _disableMove = value;
            if (value)
                removeLinearVelocity();
            moveType = value ? UnitMoveType.None : UnitMoveType.Speed;
        }
    }

    /// <summary>How many callers allow hits to push the foe back.</summary>
    public int moveBackCount { get; set; }

    public bool canMoveBack => moveBackCount > 0;

    public override bool needMoveBack => canMoveBack;

    /// <summary>Seconds that a foe stays visible before it may hide again; 0 for a foe that never hides.</summary>
    public float moveShowTime { get; set; }

    public bool canHide => moveShowTime > 0 && moveShowTime <= showTime;

    /// <summary>The foe may turn to its target while it moves.</summary>
    public bool checkResetDirection { get; set; }

    /// <summary>The place that the foe goes to.</summary>
    public Vector2 targetVec { get; set; }

    /// <summary>The place of the foe's entrance, counted from <see cref="movePendUnit"/>. In a formation only its x is.</summary>
    public Vector2 relativeVec { get; set; }

    /// <summary>The place that the foe goes to. Parts of a split foe have one of their own.</summary>
    public Vector2 moveTargetVec => splitObj?.targetVec ?? targetVec;

    /// <summary>An invisible node at the foe's goal, which the path agent follows.</summary>
    public CCNode? moveTargetNode { get; private set; }

    /// <summary>The way on which the foe walks up to the hero.</summary>
    public TrackPathObject? pathObj { get; set; }

    public void increaseDisableMove() => disableMoveCount++;

    public void decreaseDisableMove() => disableMoveCount--;

    public void runBeginMove() => beginMoveEvent.Tell();

    public void runEndMove() => endMoveEvent.Tell();

    public void resetShowTime() => showTime = moveShowTime;

    public void reloadPath()
    {
        agent?.CanMove = moveStatus == UnitMoveStatus.Stay && (foeMoveType == FoeMoveType.Path || makesRoom);
    }

    public override void updateMoveVelocity()
    {
        if (foeMoveType == FoeMoveType.Normal)
        {
            SetPathSpeed(0);
            base.updateMoveVelocity();
            return;
        }

        if (moveType == UnitMoveType.Speed)
            SetPathSpeed(actualVelocitySpeed);
        clearMoveVelocity();
    }

    public override void updateLinearVelocity(float speed, Vector2 targetVec, bool fixAngle = true)
    {
        base.updateLinearVelocity(speed, targetVec, fixAngle);
        moveTargetNode?.xy = targetVec;
        if (foeMoveType == FoeMoveType.Path)
            SetPathSpeed(actualVelocitySpeed);
    }

    public override void updateLinearVelocity(float speed, float radian, bool fixAngle = true)
    {
        if (foeMoveType == FoeMoveType.Normal)
            base.updateLinearVelocity(speed, radian, fixAngle);
        else if (foeMoveType == FoeMoveType.Path)
            Log.Error("foe.updateLinearVelocity error");
    }

    public override void removeLinearVelocity()
    {
        base.removeLinearVelocity();
        SetPathSpeed(0);
    }

    public override void refreshLinearVelocity()
    {
        if (foeMoveType == FoeMoveType.Path)
            SetPathSpeed(actualVelocitySpeed);
        else if (foeMoveType == FoeMoveType.Normal)
            base.refreshLinearVelocity();
    }

    /// <summary>Moves the foe by one step of its state. It stops where it touches its target.</summary>
    /// <param name="vec">The step.</param>
    /// <param name="ignoreTarget">The foe may run past the target.</param>
    public void updatePosition(Vector2 vec, HealthUnit? attackTarget, float dt, bool ignoreTarget = false)
    {
        if (attackTarget is not { nodeExist: true })
            return;

        var foot = footCenter;
        var wanted = foot + vec;
        if (!ignoreTarget && LooksAt(attackTarget))
            wanted.X = getTargetX(wanted.X, attackTarget);
        KeepFacing(attackTarget, dt);
        velocity = (wanted - foot) / (dt < ShortestStep ? UsualStep : dt);
    }

    /// <summary>Turns the foe round a moment after its target has got behind it.</summary>
    public void KeepFacing(Unit target, float dt)
    {
        if (LooksAt(target) || !checkResetDirection || (_currentResetDirectionDelay += dt) < TurnInterval)
            return;

        _currentResetDirectionDelay = 0;
        resetDirection();
    }

    /// <summary>Kills a foe that can't get back onto the field, because the stage waits for all its foes.</summary>
    public void updateMoveOutside(float dt)
    {
        if (!visible || !active || isAir || otherData.statDeath)
            return;

        var foot = footCenter;
        if (Vector2.Distance(foot, getMovePosition(foot)) <= OutsideMargin)
        {
            moveOutsideTime = 0;
            return;
        }

        moveOutsideTime += dt;
        if (moveOutsideTime > LongestOutside)
            hurt(-healthIns.currentHealth);
    }

    protected override void startMove()
    {
        base.startMove();
        moveOutsideTime = 0;
        disableMoveCount = 0;
        moveBackCount = 0;
        makesRoom = false;
        StepAside = Vector2.Zero;
        moveType = UnitMoveType.Speed;
        foeMoveType = FoeMoveType.Path;
        _currentResetDirectionDelay = 0;
        checkResetDirection = true;
    }

    protected override void stopMove()
    {
        beginMoveEvent = null;
        endMoveEvent = null;
        base.stopMove();
    }

    protected override void updateMoveStay(float dt)
    {
        if (foeMoveType == FoeMoveType.Path || makesRoom)
            node.onPositionChangedInvoke(); // the agent has moved it already
        if (foeMoveType == FoeMoveType.Normal)
            base.updateMoveStay(dt);
    }

    protected override void runMoveStayAction()
    {
        base.runMoveStayAction();
        reloadPath();
    }

    protected override void runMoveBackAction()
    {
        base.runMoveBackAction();
        reloadPath();
    }

    protected override void updateMoveBackDelta(Vector2 last, Vector2 current, float dt)
    {
        if (foeMoveType == FoeMoveType.Path)
            agent?.Move(current - last);
        else if (foeMoveType == FoeMoveType.Normal)
            base.updateMoveBackDelta(last, current, dt);
    }

    private bool LooksAt(Unit target) => isFaceRight ? footCenter.X <= target.footCenter.X : footCenter.X >= target.footCenter.X;

    private void startPath()
    {
        moveTargetNode = CCNode.node();
        parentNode.addChild(moveTargetNode);
        moveTargetNode.xy = xy;
        agent = node.go.Add<PathAgent>();
        agent.Radius = size.X / 3;
        agent.ElbowRoom = size.X * (foeConfig.isStatic || this is Npc ? 0.5f : RoomToBeSeen) - agent.Radius;
        agent.Height = size.Y / 2;
        agent.MaxSpeed = 0;
        agent.MakesRoom = !foeConfig.isStatic;
        agent.Destination = moveTargetNode.go;
        reloadPath();
    }

    private void stopPath()
    {
        if (agent is { Destroyed: false })
            agent.Owner.Remove(agent);
        agent = null;
        moveTargetNode?.removeFromParent();
        moveTargetNode = null;
    }

    private void SetPathSpeed(float speed)
    {
        agent?.MaxSpeed = disableMove ? 0 : speed;
    }
}
