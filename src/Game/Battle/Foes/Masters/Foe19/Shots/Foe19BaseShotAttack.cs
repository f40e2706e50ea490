namespace Game.Battle;

/// <summary>Single shots, each aimed and wound up anew. A shot that hasn't fallen when the attack ends is removed.</summary>
public abstract class Foe19BaseShotAttack : FoeBombAttack
{
    public new Foe19BaseShotAttackConfig config => (Foe19BaseShotAttackConfig)base.config;

    protected override bool WindsUpAgain => true;

    /// <summary>Where the current shot falls.</summary>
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
        Clock.Start(Play(enemy.attackPrepareAnime(config), entry is { } i ? Capped(config.prepareTimes[i]) : config.prepareTime));
        createBullet((entry is { } j ? config.bullets[j] : config.bullet)!, Place);
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    /// <returns>The index into the lists that the current shot uses; null for a shot without an entry.</returns>
    protected abstract int? EntryOf(int count);

    private void createBullet(BulletConfig con, Vector2 place) => Shots.Put(con, place, data =>
    {
        data.warningTime = canAtkNow ? hitflyWarningTime : 0;
        if (con.speed > 0)
            (data.locus, data.impactSa) = (FoeShots.Line(con, place, place), "eft_impact_4");
    });
}
