/*
 * Takes a new foe through numbered phases: wait for its turn, mark the ground, jump, talk, over.
 * Setting baseStatus moves from one phase to the next, and the shared Clock times the waits, so
 * each phase has to start it anew. DidEnter conceals the foe and lets prepare() choose the first
 * phase; runStayAction makes it visible, and runOverAction ends the state.
 */
namespace Game.Battle;

/// <summary>The foe jumps in from above. If the ground was marked, the landing hurts whoever stands there.</summary>
[StatusType<FoeJumpPrepareStatus>]
public partial class FoeJumpPrepare : FoeBaseEntrance
{
    public State? previousState { get; private set; }

    public override bool needMoveObject => true;

    public override bool needAttackObject => true;

    public override bool needWarningObject => true;

    public override int atkRangeType => FoeRangeType.circle;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>
    /// Sideways only, with the sign taken from the facing: a config speed of 300 gives (-300, 0)
    /// for a foe that faces left, which is 6 units to the left in a step of 0.02 seconds.
    /// </summary>
    public override Vector2 speed => new(enemy.isFaceRight ? config.speed : -config.speed, 0);

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeJumpPrepareStatus.Prepare] = () => WaitFor(FormationDelay, FoeJumpPrepareStatus.PrepareOver);
        statusActions[FoeJumpPrepareStatus.PrepareOver] = runPrepareOverAction;
        statusActions[FoeJumpPrepareStatus.Stay] = runStayAction;
        statusActions[FoeJumpPrepareStatus.StayOver] = runStayOverAction;
        statusActions[FoeJumpPrepareStatus.Talk] = runTalkAction;
        statusActions[FoeJumpPrepareStatus.Over] = runOverAction;
        EndByTime(FoeJumpPrepareStatus.Prepare, FoeJumpPrepareStatus.PrepareOver);
        updateActions[FoeJumpPrepareStatus.Stay] = updateStayAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        // Has to be set before prepare(), which chooses the first phase by it.
        previousState = previous;
        Conceal(previous);
        prepare();
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.startDialogue(FoeDialogueKey.Stage(enemyData.stage), null);
        // The entrance can be left while the ground is still marked, so the mark is taken away
        // here.
        if (!disposed)
            warningObject.hideWarning();
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        // The event may end the jump before the clock does. The check for Stay keeps an event in a
        // later phase from throwing the entrance back to StayOver.
        if (config.overByEvent && baseStatus == FoeJumpPrepareStatus.Stay && happened.Name == "event.show.trigger")
            baseStatus = FoeJumpPrepareStatus.StayOver;
    }

    /// <summary>Parts of another foe, and foes that only change their stage, are there at once, without a jump.</summary>
    public virtual void prepare()
    {
        // A part skips PrepareOver, the phase that would have placed it, so it gets its place
        // here. A foe that comes from another state stays where it is.
        if (previousState == null && enemy.isIllusion)
            resetPos();
        baseStatus = previousState == null && !enemy.isIllusion ? FoeJumpPrepareStatus.Prepare : FoeJumpPrepareStatus.Over;
    }

    public virtual void runStayAction()
    {
        enemy.visible = true;
        // The animation's length becomes the length of the phase. A null or empty prepareName
        // falls back to the usual jump.
        Clock.Start(enemy.playAnime(config.prepareName is { Length: > 0 } named ? named : enemy.jump2Anime, false));
    }

    public virtual void updateStayAction(float dt) => GoOn(dt, FoeJumpPrepareStatus.StayOver);

    public virtual void runStayOverAction()
    {
        baseStatus = FoeJumpPrepareStatus.Talk;
        KeepPlaceInCompany();
    }

    public virtual void runTalkAction()
    {
        enemy.playHoldAnime();
        // Over waits for the end of the dialogue; a foe without one gets there within this call.
        enemy.startDialogue(FoeDialogueKey.Prepare, () => baseStatus = FoeJumpPrepareStatus.Over);
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updatePosition(speed * dt, attackTarget, dt, ignoreTarget: true);

    public override void eventAtkTrigger()
    {
        if (config.warning)
            StrikeMarkedGround(config.damageWidth);
    }

    public override UnitHurtParameters getHurtParameters()
    {
        var hit = base.getHurtParameters();
        hit.signCount = config.signCount;
        hit.signRate = 1;
        return hit;
    }

    private void runPrepareOverAction()
    {
        // The place comes first, because the mark is laid at the foe's feet.
        resetPos();
        if (config.warning)
        {
            warningObject.targetVec = enemy.footCenter;
            warningObject.showWarning(config.warningTime, config.damageWidth);
        }

        WaitFor(config.warningTime, FoeJumpPrepareStatus.Stay);
    }
}

/// <summary>
/// EndByTime goes on to the next higher number, so Prepare, PrepareOver and Stay must remain
/// consecutive.
/// </summary>
public enum FoeJumpPrepareStatus
{
    None = 0,

    /// <summary>The foe waits for its turn.</summary>
    Prepare = 1,

    /// <summary>The ground is marked.</summary>
    PrepareOver = 2,

    /// <summary>The foe lands.</summary>
    Stay = 3,

    StayOver = 4,
    Talk = 5,
    Over = 6,
    Summon = 7,
}
