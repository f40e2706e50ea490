namespace Game.Battle;

/// <summary>The plank mender steps back, and flicks a nail along a marked way.</summary>
public sealed class Foe30Attack1 : Foe30BaseFlick
{
    private const float HomeRange = 3;
    private const float AwayRange = 9;

    public new Foe30Attack1Config config => (Foe30Attack1Config)base.config;

    public override void prepare() => Perform(StepBack());

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        Aim();
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(config.speed, _targetPos, fixAngle: false);

    protected override void Flick() => createBullet(config.bulletConfig!);

    private IEnumerable<AttackStep> StepBack()
    {
        var isHome = config.needResetPos && Vector2.Distance(enemy.footCenter, enemy.getResetPos()) <= HomeRange;
        if (config.needResetPos && !isHome)
        {
            enemy.removeLinearVelocity();
            yield return enemy.playJump1Anime();
            enemy.resetPos();
            (enemy.visible, enemy.checkResetDirection) = (true, true);
        }

        if (!isHome && attackTarget is { } target)
        {
            enemy.removeLinearVelocity();
            _targetPos = enemy.getAwayTargetPos(target, AwayRange, resetDirection: false);
            yield return enemy.playBackAnime();
        }

        status = FoeAttackStatus.Prepare;
    }
}

/// <summary>The plank mender sends several nails with each strike, and aims each strike anew.</summary>
public sealed class Foe30Attack2 : Foe30BaseFlick
{
    private AttackRoutine? volley;

    public new Foe30Attack2Config config => (Foe30Attack2Config)base.config;

    protected override bool WindsUpAgain => true;

    public override void runPrepareAction()
    {
        WindUpFor(config.prepareTimes.Cycled(_currentCount));
        warningObject.showWarning(Capped(config.warningTimes.Cycled(_currentCount)), attackRange);
        Aim();
    }

    /// <summary>Sends the first nail of a new volley. What is left of the volley before is dropped.</summary>
    protected override void Flick()
    {
        volley?.Stop();
        volley = Perform(AttackStep.Series(
            Math.Max(config.bulletCount.getRandomOne(), 1), config.interval, _ => createBullet(config.bulletConfig.getRandomOne()!)));
    }
}

/// <summary>The strike hits whoever is close to the plank mender, and sends nails to the end of his reach.</summary>
public abstract class Foe30BaseFlick : FoeFixedAttack
{
    protected Vector2 _targetPos { get; set; }

    public override void eventAtkTrigger()
    {
        if (status != FoeAttackStatus.Stay)
            return;

        createMeleeBullet(Math.Max(0, Clock.Length - Clock.Elapsed), DamageType.MultipleOnce, false, attackRate);
        Flick();
    }

    protected abstract void Flick();

    protected void Aim()
    {
        var way = Shots.TargetFoot - enemy.footCenter;
        warningObject.targetVec = _targetPos = enemy.footCenter + (way.Length() > 1e-5f ? Vector2.Normalize(way) : default) * attackRange;
    }

    protected void createBullet(BulletConfig con)
    {
        var hand = Shots.Hand;
        var way = new LocusData
        {
            speed = con.speed,
            radian = Vector2Convert.radian(hand, _targetPos),
            targetRange = Vector2.Distance(hand, _targetPos) - con.size.X / 2,
        };
        Shots.Fly(con, hand, way, static nail => nail.damageType = DamageType.Multiple);
    }
}
