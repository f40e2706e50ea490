/*
 * Runs a chain of charges, after each of which shots can come. prepare draws the orders for the
 * whole attack, runPrepareAction picks the values of each charge, and runStayOverAction either
 * goes on with the chain or hands over to the extra phases. While those run, status is None and
 * Update advances ExtraPhase instead, until its Over phase sets status again. A hit stores
 * counterAttackKey, which does not cut the chain short but steers the state after it.
 */
namespace Game.Battle;

/// <summary>Charges in a random order, with shots between them. A charge that hits can lead to another attack.</summary>
public class FoeDashAttack3 : FoeBaseDashChainAttack
{
    private List<int>? _seq;
    private List<int>? _extraSeq;

    public new FoeDashAttack3Config config => (FoeDashAttack3Config)base.config;

    /// <summary>The attack that follows because a charge has hit; null otherwise.</summary>
    public string? counterAttackKey { get; private set; }

    public override string _nextStateType =>
        string.IsNullOrEmpty(counterAttackKey) ? base._nextStateType : enemyData.attackStateType;

    private FoeDashAttack3ExtraStatus ExtraStatus
    {
        get => ExtraPhase.Current;
        set => ExtraPhase.Current = value;
    }

    private Phases<FoeDashAttack3ExtraStatus> ExtraPhase => field ??= new(EnterExtraPhase);

    /// <summary>
    /// Another attack state may follow only when a counterattack is set; null is refused.
    /// </summary>
    public override bool IsValidNextState(State? next) =>
        next != null && (!string.IsNullOrEmpty(counterAttackKey) || next.stateType != enemyData.attackStateType);

    public override void prepare()
    {
        _seq = config.seq.getRandomOne();
        _extraSeq = config.extra?.seq.getRandomOne();
        base.prepare();
    }

    public override void runPrepareAction()
    {
        if (config.ignoreHitfly)
            enemy.disableHitFlyByState = true;
        // The drawn order picks the direction, while the distance follows the turn: with order 1,
        // 0 the first charge takes direction[1] and distances[0]. Both times share one index, so
        // warningTimes needs an entry for each of prepareTimes; a sequence stays on the last one.
        var turn = _currentCount;
        var way = _seq is { Count: > 0 } order ? order[turn % order.Count] : turn;
        var times = config.prepareTimes.Count;
        var time = config.select == FoeSelectAttackType.sequence ? Math.Min(turn, times - 1) : IntConvert.toCCRandomIndex(times);
        WindUpCharge(
            config.distances[turn % config.distances.Count], config.direction[way % config.direction.Count],
            FloatConvert.toRadian(config.angle), config.prepareTimes[time], config.warningTimes[time]);
        triggerCounterPrepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (ExtraStatus != FoeDashAttack3ExtraStatus.None && ExtraPhase.Clock.Passed(dt))
            ExtraStatus++;
    }

    public override void eventAtkTrigger()
    {
        // StartHitting calls deleteBullet first, which unsubscribes from the old bullet before the
        // new one gets the handler.
        StartHitting(attackRate);
        _meleeBullet?.hurtUnitEvent += onMeleeHurtUnit;
    }

    public override void deleteBullet()
    {
        // Must come before the base call, which clears the field.
        _meleeBullet?.hurtUnitEvent -= onMeleeHurtUnit;
        base.deleteBullet();
    }

    public override void runStayOverAction()
    {
        // BeginStrike has already counted this charge, so after the first one the count is 1 and 0
        // is looked up.
        if (config.extra is { } extra && _extraSeq?.Contains(_currentCount - 1) == true
            && FloatConvert.toCCRandom01(1) <= extra.probability)
            ExtraStatus = FoeDashAttack3ExtraStatus.Prepare;
        else
            base.runStayOverAction();
    }

    public override void runOverAction()
    {
        // Chosen before the base call ends the state.
        if (!string.IsNullOrEmpty(counterAttackKey))
            enemyData.setAttack(FoeAttackType.Normal, counterAttackKey);
        base.runOverAction();
    }

    public override void WillExit(State? next, bool disposed)
    {
        ExtraPhase.Reset(FoeDashAttack3ExtraStatus.None);
        base.WillExit(next, disposed);
        counterAttackKey = null;
    }

    private void onMeleeHurtUnit(UnitHurtParameters parameters)
    {
        // atkMoveStop only marks the bullet; a later updateStayAction deletes it, not this handler
        // of its own event.
        if (config.stopMoveWhenHit)
            atkMoveStop();
        counterAttackKey = config.counterAttack;
    }

    private void Shoot()
    {
        var extra = config.extra!;
        LeavePhase();
        warningObject.hideWarning();
        enemy.resetDirection();
        BeginFirmWindUp();
        FitAnimation(enemy.playAttackPrepareAnime(extra), extra.prepareTime);
        ExtraPhase.Clock.Start(extra.prepareTime);
        if (extra.bulletConfig is not { } bullet)
            return;

        var foot = enemy.footCenter;
        // Offsets are mirrored towards the target: an X of 1 becomes -1 when it stands to the
        // left.
        var side = foot.X < (attackTarget ?? enemy).footCenter.X ? 1 : -1;
        foreach (var pos in extra.pos)
        {
            var data = createBulletInstance(bullet, foot + new Vector2(pos.X * side, pos.Y), extra.attackRate);
            data.ani = IntConvert.toCCRandomIndex(2) == 0 ? "skill1" : "skill2";
            data.targetUnit = attackTarget;
            enemy.createBullet(data);
        }
    }

    private void EnterExtraPhase(FoeDashAttack3ExtraStatus phase)
    {
        switch (phase)
        {
            case FoeDashAttack3ExtraStatus.Prepare:
                Shoot();
                break;
            case FoeDashAttack3ExtraStatus.Stay:
                resetHurtId();
                enemy.disableHitFlyByState = true;
                enemy.timeScaleRate = 1;
                var length = enemy.playAttackAnime(config.extra);
                ExtraPhase.Clock.Start(config.extra!.atkTime > 0 ? Math.Min(config.atkTime, length) : length);
                break;
            case FoeDashAttack3ExtraStatus.StayOver:
                // Fills up the rest of atkTime, as Clock.Length still holds the length of Stay:
                // with atkTime 1, a Stay of 0.6 leaves 0.4, while one of 1.4 leaves less than 0
                // and skips the hold.
                ExtraPhase.Clock.Start(config.atkTime - ExtraPhase.Clock.Length);
                if (ExtraPhase.Clock.Length < 0)
                    ExtraStatus = FoeDashAttack3ExtraStatus.Over;
                else
                    enemy.playHoldAnime();
                break;
            case FoeDashAttack3ExtraStatus.Over:
                ExtraPhase.Reset(FoeDashAttack3ExtraStatus.None);
                status = attackCountOver ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;
                break;
        }
    }
}

/// <summary>
/// The order matters, as Update reaches the next phase by adding 1. Over returns to None at once.
/// </summary>
public enum FoeDashAttack3ExtraStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    Over = 4,
}
