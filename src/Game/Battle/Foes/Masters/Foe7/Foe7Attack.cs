namespace Game.Battle;

/// <summary>A stroke of the scribe's brush, which may leave a blot behind.</summary>
public sealed class Foe7Attack : FoeAttack
{
    public new StrayBulletConfig config => (StrayBulletConfig)base.config;

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        config.LeaveBullet(Shots, enemy);
    }
}

/// <summary>The scribe appears near the hero in a cloud of smoke, once or several times, and then lunges.</summary>
public sealed class Foe7Attack1 : FoeAttack
{
    public new SmokeStrikeConfig config => (SmokeStrikeConfig)base.config;

    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override int CountedBlinks => 1;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    public override void prepare() => Perform(Arrive());

    public override void eventAttackStop()
    {
        base.eventAttackStop();
        if (hideWarningByState && attackCountOver)
            warningObject.hideWarning();
        config.LeaveBullet(Shots, enemy);
    }

    private IEnumerable<AttackStep> Arrive()
    {
        if (!canAtkNow)
            yield return Blink.AboutInSmoke(config.moveCount, config.disappearTime);
        status = FoeAttackStatus.Prepare;
    }
}
