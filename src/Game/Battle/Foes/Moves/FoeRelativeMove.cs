/*
 * Holds a foe within a band around its range, and breaks off to attack when its delay has run out.
 * Setting baseStatus selects a phase: the statusActions start it and the updateActions carry it
 * on. Prepare finds a target; Stay, Away and StayOver then alternate by distance, and each first
 * lets AttackWaits check whether the turn to attack has come. If so, the path is AttackPrepare,
 * Attack, Over, where ChooseAttack ends the move. Subclasses change single steps by overriding the
 * virtual methods.
 */
namespace Game.Battle;

/// <summary>
/// The foe keeps its distance: it comes up when the target is far, backs away when it is near, and closes in when its turn to
/// attack has come.
/// </summary>
[StatusType<FoeRelativeMoveStatus>]
public partial class FoeRelativeMove : FoeBaseMove
{
    /// <summary>The phase for each <see cref="FoeRelativeType"/>.</summary>
    private static readonly FoeRelativeMoveStatus[] Phases = [FoeRelativeMoveStatus.StayOver, FoeRelativeMoveStatus.Stay, FoeRelativeMoveStatus.Away];

    private const float SearchInterval = 1;

    private float sinceSearch;
    /// <summary>
    /// Counts only in the Attack phase and is reset only on entry: 2 seconds of closing in on one
    /// target and 3 on the next make 5 against maxMoveTime.
    /// </summary>
    private float _currentMoveTime;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeRelativeMoveStatus.Prepare] = runPrepareAction;
        statusActions[FoeRelativeMoveStatus.Stay] = runStayAction;
        statusActions[FoeRelativeMoveStatus.Away] = runAwayAction;
        statusActions[FoeRelativeMoveStatus.StayOver] = runStayOverAction;
        statusActions[FoeRelativeMoveStatus.AttackPrepare] = runAttackPrepareAction;
        statusActions[FoeRelativeMoveStatus.Attack] = runAttackAction;
        statusActions[FoeRelativeMoveStatus.Over] = runOverAction;
        updateActions[FoeRelativeMoveStatus.Prepare] = updatePrepareAction;
        updateActions[FoeRelativeMoveStatus.Stay] = updateStayAction;
        updateActions[FoeRelativeMoveStatus.Away] = updateAwayAction;
        updateActions[FoeRelativeMoveStatus.StayOver] = updateStayOverAction;
        updateActions[FoeRelativeMoveStatus.Attack] = updateAttackAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentMoveTime = 0;
        enemy.MakesRoom = true;
        // Comes last because it sets the first phase, whose action already uses the state prepared
        // above.
        enterPrepareAction(previous);
    }

    public override void WillExit(State? next, bool disposed)
    {
        // The base class then clears the target through its setter, which also detaches the death
        // handler, so a later death can't set the phase back to Prepare.
        baseStatus = FoeRelativeMoveStatus.None;
        enemy.MakesRoom = false;
        base.WillExit(next, disposed);
    }

    public override void onUnitChanged()
    {
        // The old target has to be cleared first; afterwards, this would throw away the one that
        // Prepare finds.
        base.onUnitChanged();
        baseStatus = FoeRelativeMoveStatus.Prepare;
    }

    public virtual void enterPrepareAction(State? previousState) => baseStatus = FoeRelativeMoveStatus.Prepare;

    public virtual void runPrepareAction()
    {
        findTarget();
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
        // With a target at hand Prepare is left at once; without one, updatePrepareAction goes on
        // searching. The switch comes last so that the standing animation doesn't replace the
        // walk.
        if (target != null)
            baseStatus = FoeRelativeMoveStatus.Stay;
    }

    /// <summary>The foe comes nearer.</summary>
    public virtual void runStayAction()
    {
        if (!enemy.canPlayMoveAnime)
        {
            baseStatus = FoeRelativeMoveStatus.StayOver;
            return;
        }

        enemy.resetDirection();
        enemy.playWalkAnime();
        ChoosePath();
    }

    public virtual Vector2 getAwayTargetPos() => enemy.getAwayTargetPos(attackTarget ?? target!, range, resetDirection);

    public virtual void runAwayAction()
    {
        // The place is computed once, when the phase begins. The foe heads for it even if the
        // target moves meanwhile.
        if (enemy.canPlayMoveAnime)
            Distance.beginAway(getAwayTargetPos());
        else
            baseStatus = FoeRelativeMoveStatus.StayOver;
    }

    /// <summary>The foe stands still.</summary>
    public virtual void runStayOverAction()
    {
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }

    /// <summary>
    /// Passes straight on. No update action is registered for AttackPrepare, so an override that
    /// lingers here has to leave the phase by itself.
    /// </summary>
    public virtual void runAttackPrepareAction() => baseStatus = FoeRelativeMoveStatus.Attack;

    /// <summary>The foe closes in for its attack.</summary>
    public virtual void runAttackAction()
    {
        enemy.resetDirection();
        if (enemy.canPlayMoveAnime)
            enemy.playWalkAnime();
        else
            enemy.playHoldAnime();
    }

    public virtual void runOverAction() => ChooseAttack();

    public void updatePrepareAction(float dt)
    {
        if (target != null)
        {
            baseStatus = FoeRelativeMoveStatus.Stay;
            return;
        }

        // Searches once per second while there is no target. One that is found here is taken up by
        // the check at the top on the next update.
        if ((sinceSearch += dt) < SearchInterval)
            return;

        sinceSearch = 0;
        findTarget();
    }

    public virtual void updateStayAction(float dt)
    {
        if (!AttackWaits(dt, FoeRelativeMoveStatus.Stay))
            return;

        // Velocity is set only if the phase goes on; otherwise it would undo the stop that
        // StayOver has just made.
        if (Keeps(FoeRelativeType.More))
            updateMoveStay(dt);
    }

    public virtual void updateAwayAction(float dt)
    {
        if (!AttackWaits(dt, FoeRelativeMoveStatus.Away))
            return;

        updateAwayStay(dt);
        if (config.faceHero)
            enemy.KeepFacing(target!, dt);
        // Checked after the step, so that a change of phase has the last word on the foe's
        // velocity.
        Keeps(FoeRelativeType.Less);
    }

    public virtual void updateStayOverAction(float dt)
    {
        // canPlayMoveAnime is asked before Keeps because Stay and Away fall back to StayOver
        // without it, and the foe would switch to and fro.
        if (AttackWaits(dt, FoeRelativeMoveStatus.StayOver) && enemy.canPlayMoveAnime && Keeps(FoeRelativeType.None))
            enemy.KeepFacing(target!, dt);
    }

    public virtual void updateAttackAction(float dt)
    {
        _currentMoveTime += dt;
        if (target == null)
            return;

        if (enemy.canPlayMoveAnime)
            updateAttackStay(dt);
        // Reached even if the foe can't walk, so a foe held in place still attacks when the target
        // is in reach or the time is up.
        if (_currentMoveTime >= config.maxMoveTime || canTriggerAttack())
            baseStatus = FoeRelativeMoveStatus.Over;
    }

    public virtual bool canTriggerAttack() => target != null && enemy.canTriggerAttack(target, enemyData.attackRange, config.attackAngle);

    public virtual void updateCheckAttackAction(float dt)
    {
        if (target is not { active: true })
            return;

        // The delay runs down even with disableAttack, which only bars the change of phase. An
        // inactive target halts it.
        enemy.updateAttackDelay(dt);
        if (!config.disableAttack && enemy.canAttack)
            baseStatus = FoeRelativeMoveStatus.AttackPrepare;
    }

    public virtual void updateMoveStay(float dt) => enemy.updateLinearVelocity(config.speed, PathTarget(target!));

    /// <summary>
    /// With faceHero the velocity doesn't turn the foe, since updateAwayAction turns it to the
    /// target instead.
    /// </summary>
    public virtual void updateAwayStay(float dt) => enemy.updateLinearVelocity(config.speed, Distance.awayEndPos, !config.faceHero);

    public virtual void updateAttackStay(float dt) => enemy.updateLinearVelocity(config.speed, PathTarget(target!));

    /// <summary>
    /// The offsets widen the band in which the foe is content: at range 5 and distance 5.4, a
    /// moreOffset of 0.5 gives None and one of 0 gives More. A distance exactly on a limit gives
    /// None.
    /// </summary>
    public FoeRelativeType getRelativeType(float moreOffset, float lessOffset) =>
        Distance.getRelativeType(target!, range, moreOffset, lessOffset);

    /// <summary>
    /// Phases is indexed by FoeRelativeType, so its order has to follow that enum: None, More,
    /// Less.
    /// </summary>
    private bool Keeps(FoeRelativeType now) => Keeps(now, target!, config.disableAway, Phases);

    /// <returns>Whether the current phase goes on: the foe has a target, and its turn to attack hasn't come.</returns>
    private bool AttackWaits(float dt, FoeRelativeMoveStatus current)
    {
        // Reading target can itself change the phase: the getter drops a unit whose node is gone
        // and calls onUnitChanged, which sets Prepare.
        if (target == null)
        {
            enemy.removeLinearVelocity();
            return false;
        }

        updateCheckAttackAction(dt);
        // The phase is compared again because the lines above may have moved it to an attack or
        // back to Prepare, and the caller's step would then belong to a phase that is over.
        return baseStatus == current && target != null;
    }
}

public enum FoeRelativeMoveStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Away = 3,
    /// <summary>
    /// FoeGroupMove compares with this value by order, so phases of an attack have to stay above
    /// it.
    /// </summary>
    StayOver = 4,
    AttackPrepare = 5,
    Attack = 6,
    Over = 7,
}
