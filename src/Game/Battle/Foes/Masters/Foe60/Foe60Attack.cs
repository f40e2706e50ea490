namespace Game.Battle;

/// <summary>The page swings his satchel, which hurts whom it touches until the end of the strike.</summary>
public sealed class Foe60Attack : FoeFixedAttack
{
    private MeleeBullet? _meleeBullet;

    public override void WillExit(State? next, bool disposed)
    {
        deleteBullet();
        base.WillExit(next, disposed);
    }

    public override void eventAtkTrigger() =>
        _meleeBullet = createMeleeBullet(Math.Max(0, Clock.Length - Clock.Elapsed), DamageType.MultipleTimes);

    private void deleteBullet()
    {
        if (_meleeBullet is { activeSelf: true })
            _meleeBullet.deleteDirty();
        _meleeBullet = null;
    }
}

/// <summary>The pages of one master throw their books one after the other, in the order of their places.</summary>
public sealed class Foe60Attack1 : FoeFixedAttack
{
    public new Foe60Attack1Config config => (Foe60Attack1Config)base.config;

    public override void prepare() => Perform(AwaitTurn());

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        Shots.Put(config.bullet!, Shots.TargetFoot, book => book.attackRate = config.bullet!.attackRate);
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    private IEnumerable<AttackStep> AwaitTurn()
    {
        enemy.playHoldAnime();
        yield return config.interval * Array.IndexOf(enemy.mainFoe?.avatarFoes.Array ?? [], enemy);
        status = FoeAttackStatus.Prepare;
    }
}
