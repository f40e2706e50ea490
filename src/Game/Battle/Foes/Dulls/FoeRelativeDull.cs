/*
 * Runs a pause in two parts, a rest and then a time of keeping distance. Prepare is the rest, and
 * PrepareOver works out how long the second part lasts. After that the foe moves between Stay,
 * Away and StayOver by its distance to the target, until GoesOn finds the time used up and sets
 * Over. Both parts are measured on the foe's currentDullDelay. Subclasses put their own moves in
 * by leaving baseStatus at None and setting a phase when they are done.
 */
namespace Game.Battle;

/// <summary>After its pause the foe keeps away from the target for a while before it comes up again.</summary>
[StatusType<FoeRelativeDullStatus>]
public partial class FoeRelativeDull : FoeBaseDull
{
    /// <summary>The phase for each <see cref="FoeRelativeType"/>.</summary>
    private static readonly FoeRelativeDullStatus[] Phases = [FoeRelativeDullStatus.StayOver, FoeRelativeDullStatus.Stay, FoeRelativeDullStatus.Away];

    public override FoeMoveType moveType => FoeMoveType.Normal;

    protected float moveSpeed { get; set; }

    /// <summary>The length of the current phase in seconds.</summary>
    protected float _delay { get; set; }

    /// <summary>
    /// Stay refreshes this on every update from the target's position; subclasses may set it to a
    /// fixed place.
    /// </summary>
    protected Vector2 _targetPos { get; set; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeRelativeDullStatus.Prepare] = runPrepareAction;
        statusActions[FoeRelativeDullStatus.PrepareOver] = runPrepareOverAction;
        statusActions[FoeRelativeDullStatus.Stay] = runStayAction;
        statusActions[FoeRelativeDullStatus.Away] = runAwayAction;
        statusActions[FoeRelativeDullStatus.StayOver] = runStayOverAction;
        statusActions[FoeRelativeDullStatus.Over] = runOverAction;
        updateActions[FoeRelativeDullStatus.Prepare] = updatePrepareAction;
        updateActions[FoeRelativeDullStatus.PrepareOver] = updatePrepareOverAction;
        updateActions[FoeRelativeDullStatus.Stay] = updateStayAction;
        updateActions[FoeRelativeDullStatus.Away] = updateAwayAction;
        updateActions[FoeRelativeDullStatus.StayOver] = updateStayOverAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.MakesRoom = true;
        // Comes last, since it may start the first phase, which needs the base set up.
        enterPrepareAction(previous);
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Cleared first, so that no phase is left active while the rest of the state is taken
        // down.
        baseStatus = FoeRelativeDullStatus.None;
        enemy.MakesRoom = false;
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// Subclasses override this to begin with a move of their own. They must set Prepare themselves
    /// later, or the pause doesn't go on.
    /// </summary>
    public virtual void enterPrepareAction(State? previousState) => baseStatus = FoeRelativeDullStatus.Prepare;

    /// <summary>The foe rests.</summary>
    public void runPrepareAction()
    {
        moveSpeed = config?.speed ?? 0;
        _delay = dullTime;
        // True at once when a subclass returns here after a move that used up the rest: with a
        // dullTime of 2 and 2.5 seconds counted, the rest is skipped.
        if (enemy.currentDullDelay >= _delay)
            baseStatus = FoeRelativeDullStatus.PrepareOver;
        else
            enemy.playAnime(config?.dullName ?? enemy.dullAnime, true);
    }

    /// <summary>After the rest, begins the time in which the foe keeps its distance.</summary>
    public virtual void runPrepareOverAction()
    {
        // The length includes the rest, as the counter isn't set back. With an awayTime of 4,
        // timeByCount, three foes and a maxAwayTime of 10, it is min(12, 10) = 10; after a rest of
        // 2 seconds, 8 are left. As maxAwayTime defaults to awayTime, timeByCount lengthens
        // nothing unless a higher maximum is set.
        _delay = config == null ? 0
            : Math.Min(config.timeByCount ? config.awayTime * unitMgr.enemyCount : config.awayTime, config.maxAwayTime);
        // Without a config the length is 0 and the pause ends here, which is why the later phases
        // can use config without a check.
        baseStatus = _delay <= 0 ? FoeRelativeDullStatus.Over : FoeRelativeDullStatus.Stay;
    }

    /// <summary>The foe comes nearer.</summary>
    public virtual void runStayAction()
    {
        moveSpeed = config!.speed;
        enemy.resetDirection();
        enemy.playWalkAnime();
    }

    public virtual Vector2 getAwayTargetPos() => enemy.getAwayTargetPos(attackTarget ?? enemy, range, resetDirection);

    public virtual void runAwayAction()
    {
        moveSpeed = config!.awaySpeed;
        // The destination is chosen once, at the start of the phase; updateAwayStay then heads for
        // Distance.awayEndPos.
        Distance.beginAway(getAwayTargetPos());
    }

    /// <summary>The foe stands still.</summary>
    public virtual void runStayOverAction()
    {
        enemy.resetDirection();
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }

    public virtual void runOverAction()
    {
        enemy.removeLinearVelocity();
        stateOver();
    }

    public virtual void updatePrepareAction(float dt)
    {
        enemy.updateDullDelay(dt);
        if (enemy.currentDullDelay >= _delay)
            baseStatus = FoeRelativeDullStatus.PrepareOver;
    }

    /// <summary>
    /// Nothing to do, because runPrepareOverAction already sets the next phase.
    /// </summary>
    public virtual void updatePrepareOverAction(float dt) { }

    public virtual void updateStayAction(float dt)
    {
        if (!GoesOn(dt))
            return;

        // Set before the move, so the foe follows a target that walks.
        _targetPos = attackTarget!.footCenter;
        if (Keeps(FoeRelativeType.More))
            updateMoveStay(dt);
    }

    public virtual void updateAwayAction(float dt)
    {
        if (!GoesOn(dt))
            return;

        updateAwayStay(dt);
        if (config!.faceHero)
            enemy.KeepFacing(attackTarget!, dt);
        // The result isn't needed, as the foe has already moved; the call is there to check the
        // distance and choose the phase.
        Keeps(FoeRelativeType.Less);
    }

    public virtual void updateStayOverAction(float dt)
    {
        if (GoesOn(dt) && Keeps(FoeRelativeType.None))
            enemy.KeepFacing(attackTarget!, dt);
    }

    public virtual void updateMoveStay(float dt) => enemy.updateLinearVelocity(moveSpeed, _targetPos);

    /// <summary>
    /// With faceHero the last argument is false, since updateAwayAction turns the foe to its target
    /// through KeepFacing.
    /// </summary>
    public virtual void updateAwayStay(float dt) => enemy.updateLinearVelocity(moveSpeed, Distance.awayEndPos, !config!.faceHero);

    public FoeRelativeType getRelativeType(float moreOffset, float lessOffset) =>
        Distance.getRelativeType(attackTarget!, range, moreOffset, lessOffset);

    /// <summary>
    /// Phases ties the relation to the phase: None stands still, More comes nearer, Less backs
    /// away. Its order must match the values of FoeRelativeType.
    /// </summary>
    private bool Keeps(FoeRelativeType now) => Keeps(now, attackTarget!, config!.disableAway, Phases);

    /// <summary>Counts the time with the foe's own timer, which also counted the rest.</summary>
    /// <returns>Whether the foe has a target, and time is left.</returns>
    private bool GoesOn(float dt)
    {
        // Returns before the timer is advanced, so the time of keeping distance stands still while
        // there is no target.
        if (attackTarget == null)
        {
            enemy.removeLinearVelocity();
            return false;
        }

        enemy.updateDullDelay(dt);
        if (enemy.currentDullDelay < _delay)
            return true;

        baseStatus = FoeRelativeDullStatus.Over;
        return false;
    }
}

public enum FoeRelativeDullStatus
{
    /// <summary>
    /// No phase is active: the state has been left, or a subclass is running a move of its own.
    /// </summary>
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    Away = 4,
    StayOver = 5,
    Over = 6,
}
