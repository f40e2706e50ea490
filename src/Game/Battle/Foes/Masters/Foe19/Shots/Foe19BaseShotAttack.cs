namespace Game.Battle;

/// <summary>Single shots, each aimed and wound up anew. One that hasn't fallen yet goes with the attack.</summary>
public abstract class Foe19BaseShotAttack : FoeBombAttack
{
    public new Foe19BaseShotAttackConfig config => (Foe19BaseShotAttackConfig)base.config;

    /// <summary>Where this shot falls.</summary>
    protected abstract Vector2 Place { get; }

    public override void WillExit(State? next, bool disposed)
    {
        Shots.TakeBackPending();
        base.WillExit(next, disposed);
    }

    public override void runPrepareAction()
    {
        enemy.resetDirection();
        BeginWindUp();
        var entry = config.prepareTimes.Count > 0 ? EntryOf(config.prepareTimes.Count) : null;
        _delay = Play(enemy.attackPrepareAnime(config), entry is { } i ? Capped(config.prepareTimes[i]) : config.prepareTime);
        createBullet((entry is { } j ? config.bullets[j] : config.bullet)!, Place);
    }

    public override void runStayOverAction() => status = attackCountOver ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    /// <returns>Which of so many entries of the lists this shot takes, if any.</returns>
    protected abstract int? EntryOf(int count);

    private void createBullet(BulletConfig con, Vector2 place) => Shots.Put(con, place, data =>
    {
        data.warningTime = canAtkNow ? hitflyWarningTime : 0;
        if (con.speed > 0)
            (data.locus, data.impactSa) = (FoeShots.Line(con, place, place), "eft_impact_4");
    });
}
