namespace Game.Battle;

/// <summary>The unit's movement: by its own speed, or knocked back by a hit.</summary>
public partial class Unit
{
    private const float ShortestStep = 0.0001f;
    private const float UsualStep = 0.02f;

    private Vector2 _velocity;
    private Vector2 _groundCenter;
    private float heading;

    /// <summary>Metres per second.</summary>
    public Vector2 velocity
    {
        get => _velocity;
        set
        {
            _velocity = value;
            updateMoveVelocity();
        }
    }

    /// <summary>The requested speed, before <see cref="actualVelocityRate"/>.</summary>
    public virtual float velocitySpeed { get; set; }

    public virtual float actualVelocityRate => 1;

    public virtual float actualVelocitySpeed => velocitySpeed * actualVelocityRate;

    public virtual UnitMoveType moveType { get; set; }

    public UnitMoveStatus moveStatus
    {
        get => MovePhase.Current;
        set => MovePhase.Current = value;
    }

    private Phases<UnitMoveStatus> MovePhase => field ??= new(EnterMovePhase);

    /// <summary>Factors on the unit's speed along each axis.</summary>
    public Vector2 speedRate { get; set; }

    /// <summary>Whether hits can knock this unit back.</summary>
    public virtual bool needMoveBack => false;

    public virtual float moveBackRate => 1;

    /// <summary>The whole distance of the current knock-back.</summary>
    public Vector2 moveBackVector { get; set; }

    /// <summary>Duration of the knock-back in seconds.</summary>
    public float moveBackDelay { get; private set; }

    public float currentMoveBackDelay { get; private set; }

    /// <summary>The part of the knock-back that was covered up to the last step.</summary>
    public Vector2 easeLastVector { get; private set; }

    public Func<float, float, float, float> easeFunc { get; private set; } = EasingFunction.EaseOutQuint;

    public UnitXYType xyType { get; set; }

    public virtual FixAngleType fixAngleType { get; set; }

    /// <summary>The figure's rotation in degrees while it points to the right.</summary>
    public float fixRotation { get; set; }

    /// <summary>The ground below the unit. While it is in the air, only its horizontal movement changes this point.</summary>
    public virtual Vector2 groundCenter
    {
        get
        {
            var foot = footCenter;
            return _groundCenter = xyType == UnitXYType.Air ? foot with { Y = _groundCenter.Y } : foot;
        }
        set => _groundCenter = value;
    }

    public virtual Vector2 getBodyVelocity() => velocity;

    public virtual void setBodyPosition(Vector2 position) => bodyCenter = position;

    /// <param name="fixAngle">Whether to turn the unit into that direction, as its <see cref="fixAngleType"/> defines.</param>
    public virtual void updateLinearVelocity(Vector2 speed, bool fixAngle = true)
    {
        velocity = speed * actualVelocityRate;
        if (fixAngle)
            fixAngleByLinearVelocity();
    }

    public virtual void updateLinearVelocity(float speed, float radian, bool fixAngle = true)
    {
        velocitySpeed = speed;
        heading = radian;
        velocity = FloatConvert.toV2(radian) * actualVelocitySpeed;
        if (fixAngle)
            this.fixAngle(radian);
    }

    /// <summary>Moves towards a point.</summary>
    public virtual void updateLinearVelocity(float speed, Vector2 targetVec, bool fixAngle = true)
    {
        velocitySpeed = speed;
        heading = DirectionOf(targetVec - footCenter);
        velocity = FloatConvert.toV2(heading) * actualVelocitySpeed;
        if (fixAngle)
            fixAngleByLinearVelocity();
    }

    public virtual void removeLinearVelocity()
    {
        velocitySpeed = 0;
        updateLinearVelocity(Vector2.Zero, false);
    }

    /// <summary>Call it when <see cref="actualVelocityRate"/> has changed.</summary>
    public virtual void refreshLinearVelocity()
    {
        if (velocitySpeed != 0) // a unit that was slowed to 0 goes on in its last direction
            updateLinearVelocity(velocitySpeed, velocity == Vector2.Zero ? heading : DirectionOf(velocity));
    }

    public virtual void updateMoveVelocity()
    {
        if (moveType == UnitMoveType.Speed && body.IsAlive())
            body.Velocity = _velocity;
    }

    public virtual void clearMoveVelocity()
    {
        if (body.IsAlive())
            body.Velocity = Vector2.Zero;
    }

    public virtual void fixAngle(float radian)
    {
        if (nodeExist)
            fixAngle(radian, node);
    }

    public virtual void fixAngle(float radian, UnitNode node)
    {
        switch (fixAngleType)
        {
            case FixAngleType.None:
                node.rotation = fixRotation;
                break;
            case FixAngleType.Normal:
                node.rotation = fixRotation + FloatConvert.toAngle(radian);
                break;
            case FixAngleType.Skeleton:
                Face(radian, node);
                var climb = FloatConvert.toAngle(MathF.Asin(Math.Clamp(MathF.Sin(radian), -1, 1)));
                node.rotation = climb * MathF.Sign(node.scaleX) - fixRotation; // a mirrored figure leans the other way
                break;
            case FixAngleType.SkeletonOnlyScaleX:
                Face(radian, node);
                break;
        }
    }

    public void fixAngleByLinearVelocity() => fixAngle(DirectionOf(getBodyVelocity()));

    /// <param name="rate">1 faces right, -1 left.</param>
    public virtual void updateScaleX(float rate)
    {
        if (nodeExist)
            updateScaleX(rate, node);
    }

    public virtual void updateScaleX(float rate, UnitNode node) => node.scaleX = MathF.Abs(node.scaleX) * rate;

    public virtual void updateScaleXByLinearVelocity() => updateScaleXByLinearVelocity(float.Epsilon);

    /// <param name="rate">Below this speed, the unit does not change the side that it faces.</param>
    public virtual void updateScaleXByLinearVelocity(float rate)
    {
        if (MathF.Abs(velocity.X) > rate)
            updateScaleX(MathF.Sign(velocity.X));
    }

    /// <summary>Called when a path has brought the unit to its end.</summary>
    public virtual void arriveTarget(Skill skill) { }

    public virtual void arriveTarget() { }

    protected virtual void startMove()
    {
        moveType = UnitMoveType.Position;
        moveStatus = UnitMoveStatus.Stay;
        xyType = UnitXYType.Ground;
        groundCenter = footCenter;
    }

    protected virtual void updateMove(float dt)
    {
        if (moveStatus == UnitMoveStatus.Stay)
            updateMoveStay(dt);
        else if (moveStatus == UnitMoveStatus.Back)
            updateMoveBack(dt);
    }

    protected virtual void stopMove() { }

    protected virtual void runMoveStayAction()
    {
        removeLinearVelocity();
        currentMoveBackDelay = 0;
        moveBackDelay = 0;
        moveBackVector = Vector2.Zero;
        easeLastVector = Vector2.Zero;
    }

    protected virtual void runMoveBackAction()
    {
        currentMoveBackDelay = 0;
        easeLastVector = Vector2.Zero;
    }

    protected virtual void updateMoveStay(float dt)
    {
        if (moveType == UnitMoveType.Position)
            movePosition(getTargetXYByVelocity(dt));
        else if (moveType == UnitMoveType.Speed && nodeExist)
            node.onPositionChangedInvoke();
    }

    public virtual Vector2 getTargetXYByVelocity(float dt) => node.xy + velocity * dt * speedRate;

    public virtual void movePosition(Vector2 position)
    {
        if (nodeExist)
            node.xy = position;
    }

    /// <summary>Knocks the unit back. A second knock-back starts from where the first one has brought it.</summary>
    /// <param name="delay">Duration in seconds.</param>
    public void triggerMoveBack(Vector2 backVector, float delay = 0.3f)
    {
        if (!needMoveBack)
        {
            moveBackVector = Vector2.Zero;
            return;
        }

        moveBackDelay = delay;
        moveBackVector = backVector * moveBackRate;
        moveStatus = UnitMoveStatus.Back;
    }

    protected virtual void updateMoveBack(float dt)
    {
        currentMoveBackDelay += dt;
        if (moveBackDelay <= currentMoveBackDelay)
        {
            moveStatus = UnitMoveStatus.Stay;
            return;
        }

        var time = currentMoveBackDelay / moveBackDelay;
        var last = easeLastVector;
        easeLastVector = new Vector2(easeFunc(0, moveBackVector.X, time), easeFunc(0, moveBackVector.Y, time));
        updateMoveBackDelta(last, easeLastVector, dt);
    }

    protected virtual void updateMoveBackDelta(Vector2 last, Vector2 current, float dt)
    {
        if (moveType == UnitMoveType.Position)
            node.xy += current - last;
        else if (moveType == UnitMoveType.Speed)
            velocity = (current - last) / (dt > ShortestStep ? dt : UsualStep);
    }

    private static float DirectionOf(Vector2 way) => MathF.Atan2(way.Y, way.X);

    private void Face(float radian, UnitNode node) => updateScaleX(MathF.Cos(radian) < 0 ? -1 : 1, node);

    private void EnterMovePhase(UnitMoveStatus phase)
    {
        if (phase == UnitMoveStatus.Stay)
            runMoveStayAction();
        else if (phase == UnitMoveStatus.Back)
            runMoveBackAction();
    }
}
