/*
 * Runs two things side by side: phases timed by Clock, and a path through the air driven by
 * animation events. DidEnter sets the foe's flags and enters FlyPrepare; the start event then
 * begins the rising half, whose end starts the falling half, whose end calls Land. Meanwhile
 * Update advances the phases through lying and getting up to stateOver. WillExit can come at any
 * point, so it lands a foe that still flies and undoes what the flight changed on it.
 */
namespace Game.Battle;

/// <summary>
/// A hit has launched the foe into the air: it flies, lies on the ground for a while and gets up. Animation events say when it
/// takes off and when the flight is over. Afterwards a boss that was winding up an attack, or a foe that was in its pause, goes
/// on with that.
/// </summary>
public class FoeHitFly : FoeBaseState
{
    /// <summary>Seconds of the landing, which are part of the time for which a hit keeps the foe down.</summary>
    private const float LandingTime = 0.5f;

    /// <summary>
    /// Taken from the hit in loadConfig. The movement here uses only X, while the height comes from
    /// the current half of the flight.
    /// </summary>
    private Vector2 _speed;
    /// <summary>
    /// Null when there is nothing to go back to. WillExit leaves it set, because GoesOnWith reads
    /// it when one flight follows another.
    /// </summary>
    private State? previousState;
    /// <summary>
    /// The rising or falling half under way; null before take-off and after landing, when the foe
    /// isn't moved.
    /// </summary>
    private FoeHitflySpeedObject? _currSpeedObj;
    /// <summary>
    /// Whether this state still holds the pause, so that WillExit lifts it only if the stop event
    /// hasn't done so.
    /// </summary>
    private bool _lockPaused;
    /// <summary>
    /// True from the start event until Land.
    /// </summary>
    private bool flying;

    public override string sourceStateType => HitFly;

    public override string _nextStateType => previousState?.stateType ?? enemyData.moveStateType;

    public override bool canMix => enemy.isDaodi;

    public override bool stopHurtAnime => true;

    public override bool needMoveObject => true;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>Against the direction in which the foe faces.</summary>
    public override Vector2 speed => enemy.isFaceRight ? _speed with { X = -_speed.X } : _speed;

    /// <summary>The foe was getting up when it left this state.</summary>
    public bool exitWhenGetUp { get; private set; }

    /// <summary>
    /// Assigning a phase enters it through EnterPhase, so even a plain status++ starts animations
    /// and clocks.
    /// </summary>
    public FoeHitFlyStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<FoeHitFlyStatus> Phase => field ??= new(EnterPhase, Clock);

    private StunStars Stars => field ??= new(enemy, layer => enemyNode.getDaodiYunPos(layer));

    /// <summary>While the foe flies, the time for which it is held in place stands still.</summary>
    private bool lockPaused
    {
        set => enemy.lockPaused = _lockPaused = value;
    }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.UnionWith([enemyData.moveStateType, enemyData.hitFlyStateType, enemyData.followDisappearStateType]);
    }

    /// <summary>Until the foe gets up, other states have to wait, unless they are forced.</summary>
    public override bool IsValidNextState(State? next) =>
        status >= FoeHitFlyStatus.FlyOver && (base.IsValidNextState(next) || next != null && next == previousState);

    public override void loadConfig()
    {
        base.loadConfig();
        // Cleared first, so that a hit without a speed doesn't reuse that of the last one.
        _speed = Vector2.Zero;
        if (enemy.negativeConfig is not { speed.Count: > 0 } blow)
            return;

        _speed = ForRank(blow.speed);
        if (blow.deltaSpeed.Count > 0)
        {
            var more = ForRank(blow.deltaSpeed);
            _speed += new Vector2(FloatConvert.toCCRandomMINUS11(more.X), FloatConvert.toCCRandomMINUS11(more.Y));
        }
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.decreaseDisableMove();
        lockPaused = true;
        // The ground height to which the foe returns. A flight that is broken off lands the foe in
        // WillExit, so a second hit in the air doesn't take the height of the flight for the
        // ground.
        enemy.hitflyY = enemy.footCenter.Y;
        enemy.speedUpObj.clear();
        enemy.speedDownObj.clear();
        enemy.speedUpObj.stopMoveAction = _ => Begin(enemy.speedDownObj);
        enemy.speedDownObj.stopMoveAction = _ => Land();
        enemy.speedDownObj.updateMoveAction = Fall;
        enemy.resetDirection();
        // The flight's direction follows the foe's facing, so a turn in the air would reverse it.
        enemy.checkResetDirection = false;
        exitWhenGetUp = false;
        previousState = GoesOnWith(previous);
        if (previousState != null)
            canConvert = false;

        canBeFind = canBeAttackByNormal = false;
        enemy.canTriggerDaodiAtkStatus = FoeCanTriggerDaodiAtkStatus.None;
        enemy.daodiStatus = FoeDaodiStatus.None;
        enemy.updateFixturesSensor(true);
        // Comes last, because entering this phase starts the animation and tells the hero's
        // skills, which need the values above in place.
        status = FoeHitFlyStatus.FlyPrepare;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (previousState is FoeBaseDull)
            enemy.updateDullDelay(dt);
        _currSpeedObj?.update(dt);
        Stars.Follow();
        // The Clock is asked only in these three phases; FlyOver passes on by itself, and
        // FlyOverOver ends the state.
        if (status is FoeHitFlyStatus.FlyPrepare or FoeHitFlyStatus.FlyAnime or FoeHitFlyStatus.FlyOverPrepare && Clock.Passed(dt))
            status++;
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Must come before the resets below, since Land marks the foe as lying and may show the
        // stars.
        if (!disposed && flying)
            Land();
        enemy.daodiStatus = FoeDaodiStatus.None;
        enemy.canTriggerDaodiAtkStatus = FoeCanTriggerDaodiAtkStatus.None;
        canBeAgainHitfly = false;
        Stars.Remove();
        enemy.speedUpObj.stopMoveAction = null;
        enemy.speedDownObj.stopMoveAction = null;
        enemy.speedDownObj.updateMoveAction = null;
        _currSpeedObj = null;
        // Read before Phase.Reset clears the status.
        exitWhenGetUp = status == FoeHitFlyStatus.FlyOverPrepare;
        enemy.checkResetDirection = true;
        enemy.airByState = false;
        Phase.Reset(FoeHitFlyStatus.None);
        if (_lockPaused)
            lockPaused = false;
        if (!disposed)
        {
            enemy.removeLinearVelocity();
            enemy.increaseDisableMove();
        }

        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        // Until this event the foe is already in FlyPrepare but doesn't leave its place.
        if (happened.Name == "hitfly.move.start")
        {
            atkMoveStart();
            flying = true;
            enemy.xyType = UnitXYType.Air;
            Begin(enemy.speedUpObj);
        }
        else if (happened.Name == "hitfly.move.stop")
        {
            atkMoveStop();
            battleObject.hero.skillManager.enemyTriggerHitflyFallDown(enemy);
            lockPaused = false;
        }
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (_currSpeedObj == null)
            return;

        var foot = enemy.footCenter;
        var x = enemy.getMovePositionX(foot.X + speed.X * dt);
        // Stops at the ground: from 5.1 with sy -12 and dt 1/60 the foe would reach 4.9, but with
        // hitflyY 5 it stays at 5.
        var y = Math.Max(foot.Y + _currSpeedObj.sy * dt, enemy.hitflyY);
        enemy.updatePosition(new Vector2(x, y) - foot, enemy.targetUnit, dt, ignoreTarget: true);
    }

    /// <summary>Lengthens the flight, or the time for which the foe lies, whichever is under way.</summary>
    public void Prolong(float seconds)
    {
        // The time already spent still counts: a phase of 1.2 seconds prolonged by 0.5 ends 1.7
        // seconds after its start.
        if (status is FoeHitFlyStatus.FlyPrepare or FoeHitFlyStatus.FlyAnime)
            Clock.Length += seconds;
    }

    private Vector2 ForRank(List<Vector2> values) => values.AtOrLast(enemyData.type);

    /// <summary>The state that the foe goes back to after its flight. A second hit in the air doesn't change it.</summary>
    private State? GoesOnWith(State? previous) => previous switch
    {
        FoeHitFly flight => flight.previousState,
        FoeBaseAttack { exitWhenPrepare: true } when enemyData.foeConfig.isBoss => previous,
        FoeBaseDull { exitWhenStay: true } => previous,
        _ => null,
    };

    private void Fly()
    {
        enemy.resetShowTime();
        INodeAction.runHurtWeakShakeAction(battleScene.shakeContainer);
        Clock.Start(enemy.playHitflyAnime());
        enemy.airByState = true;
        battleObject.hero.skillManager.enemyTriggerHitflyStart(enemy);
    }

    private void Begin(FoeHitflySpeedObject half)
    {
        _currSpeedObj = half;
        half.startMove();
    }

    private void Fall(FoeHitflySpeedObject half)
    {
        // A foe that may be launched again is open to hits as soon as the drop has begun. Any
        // other can only be found, and only in the second half, such as at 0.4; normal attacks
        // wait for Land.
        if (enemy.canNextHitflyAgain && half.remainRate < 1)
            canBeFind = canBeAgainHitfly = canBeAttackByNormal = true;
        else if (half.remainRate < 0.5f)
            canBeFind = true;
    }

    private void Land()
    {
        // Keeps WillExit from landing the foe a second time.
        flying = false;
        _currSpeedObj = null;
        enemy.removeLinearVelocity();
        enemy.xyType = UnitXYType.Ground;
        enemy.footCenter = enemy.getMovePosition(enemy.footCenter with { Y = enemy.hitflyY });
        enemy.resetFixturesSensor();
        canBeAgainHitfly = false;
        canBeAttackByNormal = true;
        canBeFind = true;
        canBeHitfly = false;
        enemy.canTriggerDaodiAtkStatus = FoeCanTriggerDaodiAtkStatus.Stay;
        enemy.daodiStatus = FoeDaodiStatus.Stay;
        if (!enemy.hitflyStun)
            return;

        // Used up here, so that the next flight shows stars only if it is set again.
        enemy.hitflyStun = false;
        Stars.Show();
    }

    private void Lie()
    {
        // An inactive foe neither lies nor gets up, but goes straight to the end.
        if (!enemy.active)
        {
            status = FoeHitFlyStatus.FlyOverOver;
            return;
        }

        var down = enemy.negativeConfig?.buffTime.AtOrLast(enemyData.type) ?? 0;
        // With a buffTime of 2 and 0.3 extra seconds the foe lies for 1.8. A buffTime under 0.5
        // gives 0, but the extra times still count in full.
        Clock.Start(Math.Max(down - LandingTime, 0) + enemy.extraStunTime + enemy.extraDaodiTime);
        // Cleared so that they lengthen one fall only.
        enemy.extraStunTime = enemy.extraDaodiTime = 0;
    }

    private void GetUp()
    {
        Clock.Start(enemy.playHitflyOverAnime());
        canBeAttackByNormal = true;
        canBeFind = true;
        canBeHitfly = false;
        enemy.daodiStatus = FoeDaodiStatus.None;
    }

    private void EnterPhase(FoeHitFlyStatus phase)
    {
        switch (phase)
        {
            case FoeHitFlyStatus.FlyPrepare:
                Fly();
                break;
            case FoeHitFlyStatus.FlyAnime:
                Lie();
                break;
            case FoeHitFlyStatus.FlyOver:
                Stars.Remove();
                enemy.airByState = false;
                // Assigned while FlyOver is still being entered, so the foe goes on to the next
                // phase without waiting for an update.
                status = enemy.active ? FoeHitFlyStatus.FlyOverPrepare : FoeHitFlyStatus.FlyOverOver;
                break;
            case FoeHitFlyStatus.FlyOverPrepare:
                GetUp();
                break;
            case FoeHitFlyStatus.FlyOverOver:
                stateOver();
                if (enemy.active)
                    battleObject.hero.skillManager.enemyTriggerHitflyStop(enemy);
                break;
        }
    }
}

/// <summary>
/// The order matters: Update counts up through the phases, and IsValidNextState lets other states
/// in from FlyOver on.
/// </summary>
public enum FoeHitFlyStatus
{
    None,

    /// <summary>The foe flies.</summary>
    FlyPrepare,

    /// <summary>The foe lies on the ground.</summary>
    FlyAnime,

    FlyOver,

    /// <summary>The foe gets up.</summary>
    FlyOverPrepare,

    FlyOverOver,
}
