namespace Game.Battle;

/// <summary>
/// The stall keeper appears in smoke beside the hero and whirls. Whoever is near her is hurt. She may leave a hoop behind.
/// </summary>
public sealed class Foe91Attack3 : FoeAttack
{
    private const float AuraInterval = 1;

    private bool isWhirling;
    private float lastAuraHit;

    public new Foe91Attack3Config config => (Foe91Attack3Config)base.config;

    public override int atkRangeType => FoeRangeType.circle;

    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override int CountedBlinks => 1;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    public override void DidEnter(State? previous)
    {
        isWhirling = false;
        base.DidEnter(previous);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!isWhirling)
            return;

        // This adds to the phases' own clock, so they run at double speed. The configured times take that into account.
        Clock.Elapsed += dt;
        if (attackTarget is { } target && Clock.Elapsed - lastAuraHit > AuraInterval
            && enemy.inAttackRange(target, attackRange, config.rangeType))
        {
            lastAuraHit = Clock.Elapsed;
            hurtAttackTarget(target);
        }
    }

    public override void prepare()
    {
        if (canAtkNow)
            base.prepare();
        else
            Perform(Arrive());
    }

    /// <summary>The ground is marked before the foe appears, not during the wind-up.</summary>
    public override void runWarningAction() { }

    public override void eventAttackStop()
    {
        base.eventAttackStop();
        if (hideWarningByState && attackCountOver)
            warningObject.hideWarning();
        config.LeaveBullet(Shots, enemy);
    }

    private IEnumerable<AttackStep> Arrive()
    {
        yield return Blink.VanishInSmoke(config.disappearTime);
        Blink.MoveBesideTarget();
        if (config.warningTime > 0)
        {
            warningObject.targetVec = enemy.footCenter;
            warningObject.showWarning(config.warningTime + config.disappearTime, attackRange);
        }

        yield return config.disappearTime;
        yield return Blink.AppearInSmoke();
        (isWhirling, lastAuraHit) = (true, -AuraInterval);
        status = FoeAttackStatus.Prepare;
    }
}
