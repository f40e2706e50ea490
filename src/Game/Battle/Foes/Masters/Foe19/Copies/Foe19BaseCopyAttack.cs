namespace Game.Battle;

/// <summary>A copy of the captain lands near the hero, shoots its share of a pattern, and jumps away to wait unseen.</summary>
public abstract class Foe19BaseCopyAttack : FoeBombAttack
{
    private Bullet? _bullet;

    public new Foe19BaseCopyAttackConfig config => (Foe19BaseCopyAttackConfig)base.config;

    /// <summary>The pattern that all the copies share.</summary>
    protected List<int> _bulletSeq { get; private set; } = [];

    /// <summary>The x from which <c>bulletPos</c> is counted, and the direction of its x.</summary>
    protected (float X, int Direction) Origin { get; set; }

    protected IEnumerable<float> CopiesX =>
        (enemy.mainFoe?.avatarFoes.Array is { Length: > 0 } copies ? copies : [enemy]).Select(static copy => copy.footCenter.X);

    /// <summary>The y from which that of <c>pos</c> is counted.</summary>
    protected abstract float LandingY { get; }

    /// <summary>Seconds between landing and aiming.</summary>
    protected virtual float AimDelay => 0;

    protected override int CountedBlinks => 1;

    private float OriginY { get; set; }

    public override bool StaysHidden(State? next) => !enemy.visible;

    public override void prepare()
    {
        enemy.disableHitFlyByState = true;
        _bulletSeq = config.bulletSeq.Cycled(SharedPattern(config.bulletSeq.Count))!;
        Perform(LeaveInTime(Perform(Arrive())));
    }

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        _bullet = createBullet();
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    public override void runStayOverAction() => enemy.playHoldAnime();

    /// <summary>The next shot waits until the last one is gone.</summary>
    public override void updateStayOverAction(float dt)
    {
        if (_currentCount < config.bulletCount.AtOrLast(enemyData.foeIndex) && _bullet is not { active: true })
            status = FoeAttackStatus.Prepare;
    }

    /// <summary>Sets <see cref="Origin"/>.</summary>
    /// <returns>Whether this copy shoots.</returns>
    protected abstract bool TakeAim();

    protected abstract Bullet? createBullet();

    protected Vector2 PlaceOf(Vector2 offset) => new(Origin.X + offset.X * Origin.Direction, OriginY + offset.Y);

    private IEnumerable<AttackStep> Arrive()
    {
        if (!enemy.visible || enemy.isHidden)
        {
            var offset = config.pos.AtOrLast(enemyData.foeIndex);
            var side = Shots.TargetFoot.X > battleObject.edge.moveRect.Center.X ? 1 : -1;
            enemy.visible = true;
            Blink.MoveTo(new Vector2(Shots.TargetFoot.X + side * offset.X, LandingY + offset.Y));
            yield return Blink.Appear("jump2");
        }

        enemy.resetDirection();
        enemy.playHoldAnime();
        yield return AimDelay;
        OriginY = Shots.TargetFoot.Y;
        if (TakeAim())
            status = FoeAttackStatus.Prepare;
    }

    private IEnumerable<AttackStep> LeaveInTime(AttackRoutine arrival)
    {
        yield return config.disappearTime;
        arrival.Stop();
        LeavePhase();
        enemy.timeScaleRate = 1;
        yield return Blink.Vanish(anime: "jump1");
        enemy.visible = false;
        status = FoeAttackStatus.Over;
    }
}
