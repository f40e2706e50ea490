/*
 * Alternates between two sets of phases: skillStatus carries the blink to a new place, and status
 * carries the wind-up, charge and strike. runBlinkOverAction hands over from the first to the
 * second, and runStayOverAction hands back until the strikes are used up. AimAt sets the marked
 * lane and the goal of the charge together, so the foe runs where the mark points.
 */
namespace Game.Battle;

/// <summary>For each strike, the porter vanishes, appears somewhere else and charges along a marked lane.</summary>
public sealed class Foe104Attack : FoeBlinkAttack
{
    /// <summary>How fast the lane turns after the target, in radians per second.</summary>
    private const float TurnSpeed = MathF.PI / 4;

    private const float HalfLaneHeight = 0.7f;

    private float _radian;
    private Vector2 _targetPos;

    public new Foe104AttackConfig config => (Foe104AttackConfig)base.config;

    /// <summary>
    /// The reach includes the charge: a base range of 2 with a speed of 20 for 0.5 seconds gives
    /// 12. The lane and its end point are both this long.
    /// </summary>
    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override bool MovesByTime => true;

    private float RadianToTarget => Vector2Convert.radian(enemy.footCenter, Shots.TargetFoot);

    /// <summary>The porter vanishes first even when he has just got up, unlike other bosses.</summary>
    public override void prepare() => skillStatus = FoeBlinkAttackStatus.Prepare;

    public override void runBlinkStayAction()
    {
        // Without a target the foe keeps its place, but the phases still go on.
        if (attackTarget is { } target)
            enemy.resetPosition(target, config.moveDistance.Picked(config.select, _currentCount), config.type);
        skillStatus = FoeBlinkAttackStatus.Over;
    }

    public override void runBlinkOverAction()
    {
        Blink.Show();
        skillStatus = FoeBlinkAttackStatus.None;
        status = FoeAttackStatus.Prepare;
    }

    public override void runPrepareAction()
    {
        enemy.resetDirection();
        BeginWindUp();
        enemy.disableHitFlyByState = config.ignoreHitfly;
        WindUp(config.prepareTimes.Cycled(_currentCount));
        warningObject.showWarning(Capped(config.warningTimes.Cycled(_currentCount)), attackRange);
        // This first angle is final unless followWarning is set; then updatePrepareAction turns on
        // from it.
        AimAt(RadianToTarget);
    }

    public override void updatePrepareAction(float dt)
    {
        // IEEERemainder gives the shorter way round. From 3 to -3 radians the difference of -6
        // becomes about 0.28, so the lane turns on past pi. With a dt of 0.02, it turns by at most
        // 0.016.
        if (config.followWarning)
            AimAt(_radian + Math.Clamp(MathF.IEEERemainder(RadianToTarget - _radian, MathF.Tau), -TurnSpeed * dt, TurnSpeed * dt));
        base.updatePrepareAction(dt);
    }

    public override void runAtkAction()
    {
        base.runAtkAction();
        enemy.timeScaleRate = 1;
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(config.speed, _targetPos);

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        FoeAttackAtkObject_TriggerAttackEvent();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        // Only a rect range limits the height, to 0.7 above and below.
        var halfHeight = config.rangeType == FoeRangeType.rect ? HalfLaneHeight : float.MaxValue;
        return StrikeIf(target => enemy.inAttackRange(enemy.footCenter, target, config.range, config.rangeType, halfHeight));
    }

    public override void runStayOverAction()
    {
        if (attackCountOver)
        {
            status = FoeAttackStatus.Over;
            return;
        }

        LeavePhase();
        // Later strikes enter the blink at Stay, where the place is chosen, and not at Prepare
        // like the first one.
        skillStatus = FoeBlinkAttackStatus.Stay;
    }

    private void AimAt(float radian)
    {
        _radian = MathF.IEEERemainder(radian, MathF.Tau);
        warningObject.targetVec = _targetPos = enemy.footCenter + FloatConvert.toV2(_radian) * attackRange;
    }
}
