/*
 * Repeats wind-up and strike after an optional series of blinks. prepare draws one order of rings,
 * runWarningAction picks the ring for the current strike and marks it, and eventAtkTrigger sends a
 * hoop for that same ring, so the warning has to come first. _bullet keeps the latest hoop, which
 * the pauses between strikes and the end of the attack depend on.
 */
namespace Game.Battle;

/// <summary>
/// The stall keeper vanishes and appears a few times, then sends hoops around herself, each on a marked ring. The hero has to
/// stand inside or outside of it.
/// </summary>
public sealed class Foe91Attack4 : FoeAttack
{
    private List<int> _seq = [];
    private int _rangeIndex;
    private Foe91Circle1Bullet? _bullet;

    public new Foe91Attack4Config config => (Foe91Attack4Config)base.config;

    public override bool hideWarningByState => false;

    protected override int CountedBlinks => 1;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    /// <summary>
    /// Worked out from _rangeIndex on each read, so that the mark and the hoop of a strike agree on
    /// the ring.
    /// </summary>
    private RingBlow Band => RingBlow.Of(config.ranges.Cycled(_rangeIndex)!);

    public override void WillExit(State? next, bool disposed)
    {
        // After the last strike the hoop may hold the warning object. While such a hoop is active
        // the mark stays, and otherwise it is hidden here. _bullet must be cleared only after this
        // check.
        if (!disposed && _bullet is not { active: true, warningObject: not null })
            warningObject.hideWarning();
        _bullet = null;
        base.WillExit(next, disposed);
    }

    public override void prepare()
    {
        _seq = config.seq.getRandomOne()!;
        Perform(Arrive());
    }

    public override void runWarningAction()
    {
        // Strikes beyond the end of the order repeat its last ring: with the order 0, 2, the third
        // strike uses ring 2 again.
        _rangeIndex = _seq.AtOrLast(_currentCount);
        warningObject.targetVec = enemy.footCenter + new Vector2(enemy.direction * attackRange, 0);
        Band.Warn(warningObject, Capped(config.warningTime), within: config.range);
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        var con = config.bulletConfig.getRandomOne()!;
        var radius = config.circleRange.Cycled(_rangeIndex, none: (Band.Inner + Band.Outer) / 4) / 2;
        // The start angle of a quarter turn matches the hoop's starting point, radius above the
        // foe's foot. direction counts full turns, so 0.5 gives an angle of pi, and a negative
        // value turns the other way.
        var way = new LocusData
        {
            targetUnit = enemy,
            startRadian = MathF.PI / 2,
            targetRange = radius,
            moveTime = con.time,
            targetRadian = MathF.Tau * config.direction.getRandomOne(),
            randomDirection = config.randomDirection,
            speed = con.speed,
        };
        _bullet = Shots.Fly(
            con, enemy.footCenter + new Vector2(0, radius), way, hoop => hoop.duration = con.duration) as Foe91Circle1Bullet;
        // Only the last strike hands over the mark, because earlier ones need the warning object
        // again for the next ring.
        if (attackCountOver)
            _bullet?.warningObject = warningObject;
    }

    public override void runStayOverAction()
    {
        // Going straight back to Prepare skips the wait for the hoop.
        if (!attackCountOver && config.needContinuousAttack)
        {
            status = FoeAttackStatus.Prepare;
            return;
        }

        enemy.playHoldAnime();
        enemy.resetDirection();
    }

    public override void updateStayOverAction(float dt)
    {
        // The override of runStayOverAction only holds a pose. The base step is made up for here,
        // once the hoop is gone or if there was none.
        if (_bullet is not { active: true })
            base.runStayOverAction();
    }

    private IEnumerable<AttackStep> Arrive()
    {
        // When canAtkNow is set, the blinks are left out and the wind-up starts at once.
        if (!canAtkNow)
            yield return Blink.AboutInSmoke(config.moveCount, config.disappearTime);
        status = FoeAttackStatus.Prepare;
    }
}
