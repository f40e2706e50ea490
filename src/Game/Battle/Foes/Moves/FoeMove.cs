namespace Game.Battle;

/// <summary>The usual walk: up to the target, and there the foe waits for its turn to strike.</summary>
[StatusType<FoeMoveStatus>]
public partial class FoeMove : FoeBaseMove
{
    /// <summary>How much farther away than when the foe stopped its target has to be before the foe walks on.</summary>
    private const float HoldMargin = 0.5f;

    private const float SearchInterval = 1;

    private float sinceSearch;
    private float _currentMoveTime;

    public virtual float triggerAttackRange => enemyData.attackRange;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeMoveStatus.Prepare] = runPrepareAction;
        statusActions[FoeMoveStatus.Stay] = runStayAction;
        statusActions[FoeMoveStatus.StayOver] = runStayOverAction;
        statusActions[FoeMoveStatus.Over] = runOverAction;
        updateActions[FoeMoveStatus.Prepare] = updatePrepareAction;
        updateActions[FoeMoveStatus.Stay] = updateStayAction;
        updateActions[FoeMoveStatus.StayOver] = updateStayOverAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentMoveTime = 0;
        if (config.ignoreHitfly)
            enemy.disableHitFlyByState = true;
        enterPrepareAction(previous);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.removeLinearVelocity();
        else if (config.ignoreHitfly)
            enemy.disableHitFlyByState = false; // otherwise it lasts into the next state, which ends it when it has wound up or struck
        enemy.timeScaleRate = 1;
        baseStatus = FoeMoveStatus.None;
        base.WillExit(next, disposed);
    }

    public override void onUnitChanged()
    {
        base.onUnitChanged();
        baseStatus = FoeMoveStatus.Prepare;
    }

    public virtual void enterPrepareAction(State? previous) => baseStatus = FoeMoveStatus.Prepare;

    public virtual void runPrepareAction()
    {
        sinceSearch = 0;
        findTarget();
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }

    /// <summary>Starts to walk.</summary>
    public virtual void runStayAction()
    {
        enemy.resetDirection();
        enemy.playWalkAnime();
        enemy.timeScaleRate = config.animeSpeed > 0 ? config.speed / config.animeSpeed : 1;
        ChoosePath();
    }

    /// <summary>Stops near the target.</summary>
    public virtual void runStayOverAction()
    {
        enemy.timeScaleRate = 1;
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }

    public virtual void runOverAction() => ChooseAttack();

    public void updatePrepareAction(float dt)
    {
        if (target != null)
        {
            baseStatus = !enemy.StandsToTalk && checkMove() ? FoeMoveStatus.Stay : FoeMoveStatus.StayOver;
            return;
        }

        if ((sinceSearch += dt) < SearchInterval)
            return;

        sinceSearch = 0;
        findTarget();
    }

    public virtual void updateStayAction(float dt)
    {
        updateCheckAttackAction(dt);
        if (baseStatus != FoeMoveStatus.Stay)
            return;

        if (enemy.StandsToTalk || checkHold())
            baseStatus = FoeMoveStatus.StayOver;
        else
            updateMoveByStay(dt);
    }

    public virtual void updateStayOverAction(float dt)
    {
        if (target != null && enemy.isFaceRight != target.xy.X > enemy.xy.X)
            enemy.resetDirection(); // the target went past it
        updateCheckAttackAction(dt);
        if (baseStatus == FoeMoveStatus.StayOver && !enemy.StandsToTalk && checkMove())
            baseStatus = FoeMoveStatus.Stay;
    }

    /// <summary>
    /// Ends the move for an attack when the foe's turn has come, and its target is near or the foe has walked for too long.
    /// </summary>
    public virtual void updateCheckAttackAction(float dt)
    {
        _currentMoveTime += dt;
        if (config.disableAttack || target is not { active: true })
            return;
        if (_currentMoveTime < config.maxMoveTime && !enemy.canTriggerAttack(target, triggerAttackRange, config.attackAngle))
            return;

        enemy.updateAttackDelay(dt);
        if (enemy.canAttack)
            baseStatus = FoeMoveStatus.Over;
    }

    public virtual void updateMoveByStay(float dt) => enemy.updateLinearVelocity(config.speed, PathTarget(target!));

    public virtual bool checkHold() => target != null && enemy.canTriggerAttack(target, range - HoldMargin, config.moveAngle);

    public virtual bool checkMove() => target != null && !enemy.canTriggerAttack(target, range, config.moveAngle);
}

public enum FoeMoveStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    Over = 4,
}
