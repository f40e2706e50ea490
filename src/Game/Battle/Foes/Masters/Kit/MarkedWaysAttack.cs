namespace Game.Battle;

/// <summary>
/// Straight shots along marked ways, each with a wind-up of its own. The last mark stays until its shot arrives.
/// </summary>
public class MarkedWaysAttack : DashVolleyAttack
{
    private BulletConfig _bulletConfig = null!;
    private Foe66Bullet? _bullet;

    public new MarkedWaysConfig config => (MarkedWaysConfig)base.config;

    public override bool hideWarningByState => false;

    protected virtual float ShortBy => 1;

    /// <summary>The current strike takes as long as its animation, whatever <c>atkTimes</c> says.</summary>
    protected virtual bool KeepsLength => attackCountOver;

    protected override bool WindsUpAgain => true;

    private AimedShot Shot => field ??= new AimedShot(this);

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed && _bullet?.warningObject == null)
            warningObject.hideWarning();
        _bullet = null;
        base.WillExit(next, disposed);
    }

    public override void prepare()
    {
        _atkCount = WithExtraStrikes(config.count);
        _bulletConfig = config.bulletConfig.getRandomOne()!;
        base.prepare();
    }

    public override void runPrepareAction()
    {
        BeginFirmWindUp();
        playAttackPrepareAnime();
        Clock.Start(Shot.Aim(Clock.Length, config.Times, _currentCount));
    }

    public override void runAtkAction()
    {
        base.runAtkAction();
        enemy.timeScaleRate = 1;
        if (config.Times.atkTimes.AtOrLast(_currentCount - 1) is > 0 and var seconds && !KeepsLength)
            Clock.Start(seconds);
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        _bullet = Shot.Fire(Shots, _bulletConfig, ShortBy) as Foe66Bullet;
        if (attackCountOver)
            _bullet?.warningObject = warningObject;
    }
}
