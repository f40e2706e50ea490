/*
 * Drives two mist attacks. The first glides up to the hero, then repeats wind-up and strike, with
 * _currentCount picking each strike's entry from the config's lists. A wind-up sets _range and
 * targetPos, which the hit test and the last strike's mist read later, so it has to come first.
 * Aimed shots run beside this as a routine of their own. The second attack places its columns and
 * clears a flag on leaving.
 */
namespace Game.Battle;

/// <summary>
/// The mist walker glides up to the hero, and makes a series of strikes. Each has its own animations, times and reach.
/// </summary>
public sealed class Foe44Attack1 : FoeFixedAttack
{
    private const float NearEnough = 2;

    private Vector2 velocity;
    private Vector2 targetPos;
    private float _range;
    private AttackRoutine? aimedShots;

    public new Foe44Attack1Config config => (Foe44Attack1Config)base.config;

    public override Vector2 speed => velocity;

    protected override bool MovesByTime => true;

    protected override bool WindsUpAgain => true;

    public override void prepare() => Perform(GlideUp());

    public override void runPrepareAction()
    {
        // Only the first wind-up can be hasty; hitflyWarningTime then replaces both the wind-up
        // time and the warning time.
        var (strike, isHasty) = (_currentCount, canAtkNow && _currentCount == 0);
        _range = config.ranges[strike];
        WindUpFor(isHasty ? hitflyWarningTime : config.prepareTimes[strike], config.prepareNames[strike]);
        targetPos = enemy.footCenter - new Vector2(Shots.Side * _range, 0);
        enemy.resetDirection(targetPos);
        WarnAhead(isHasty ? hitflyWarningTime : config.warningTimes[strike], _range);
        if (config.bulletConfig1 == null)
            return;

        if (!config.canHitFlyWhenBullet)
            enemy.disableHitFlyByState = true;
        // Shots of the previous wind-up may still be running, and the two series would overlap.
        aimedShots?.Stop();
        aimedShots = Perform(AimedShots(config.bulletConfig1));
    }

    /// <summary>
    /// The count has already moved past this strike here, hence the minus one.
    /// </summary>
    public override void playAttackAnime() => Clock.Start(enemy.playAnime(config.atkNames[_currentCount - 1], false));

    public override void runAtkAction()
    {
        BeginStrike();
        // Strikes before the last are cut to atkTime: with 0.4 and an animation of 0.9 the clock
        // runs for 0.4, while an atkTime of 2 leaves it at 0.9.
        if (!attackCountOver)
            Clock.Start(Math.Min(config.atkTime, Clock.Length));
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() =>
        StrikeIf(target => enemy.inAttackRange(target, _range, config.rangeType));

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        if (!attackCountOver || config.bulletConfig == null || FloatConvert.toCCRandom01(1) > config.probability)
            return;

        // Halfway along the reach: for a foe at x 10 who strikes to the left with range 4,
        // targetPos is at 6 and the mist at 8, with an offset of 2 back to the foe.
        var place = (enemy.footCenter + targetPos) / 2;
        Shots.Put(config.bulletConfig, place, mist => mist.offset = enemy.footCenter - place)
            ?.fixAngle(place.X > enemy.footCenter.X ? MathF.PI : 0);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name is "event.jump.start" or "event.jump.stop")
            BeOutOfReach(happened.Name == "event.jump.start");
    }

    protected override float Capped(float time) => time;

    private IEnumerable<AttackStep> GlideUp()
    {
        var way = enemy.getMovePosition(Shots.TargetFoot + new Vector2(Shots.Side * (attackTarget?.size.X ?? 0) / 2, 0)) - enemy.footCenter;
        velocity = way / config.moveTime;
        if (way.Length() > NearEnough)
        {
            enemy.timeScaleRate = 1;
            yield return enemy.playDashAnime();
        }

        enemy.resetDirection();
        status = FoeAttackStatus.Prepare;
    }

    private IEnumerable<AttackStep> AimedShots(BulletConfig con)
    {
        var last = 0f;
        foreach (var moment in config.seq.getRandomOne()!)
        {
            // Moments count from the wind-up, so 0.5, 0.8 and 1.5 give waits of 0.5, 0.3 and 0.7;
            // the list has to be in rising order.
            yield return moment - last;
            last = moment;
            Shots.Put(con, enemy.footCenter, mist => mist.targetUnit = attackTarget);
        }
    }
}

/// <summary>Columns of mist in lanes, which follow the hero along the field.</summary>
public sealed class Foe44Attack2 : RisingBlotsAttack
{
    public override void createBulletPrepare() => PutAtHeights(config.bulletConfig!);

    /// <summary>The columns rise with the wind-up. A boss who is thrown out of it has raised them, and doesn't begin again.</summary>
    public override void WillExit(State? next, bool disposed)
    {
        base.WillExit(next, disposed);
        exitWhenPrepare = false;
    }
}
