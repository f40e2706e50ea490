namespace Game.Battle;

/// <summary>With each wind-up of the pedant, a blot rises under the hero. The strike itself hurts nobody.</summary>
public class Foe43Attack : FoeFixedAttack
{
    public new Foe43AttackConfig config => (Foe43AttackConfig)base.config;

    protected override bool KeepsFacing => true;

    protected override bool WindsUpAgain => true;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        createBulletPrepare();
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    public virtual void createBulletPrepare() => PutOffset(config.bulletConfig!);

    protected void PutOffset(BulletConfig con) =>
        Shots.Put(con, Shots.TargetFoot, blot => (blot.warningTime, blot.offset) = (WarningTimeOf(con), config.pos.getRandomOne()));

    /// <summary>Puts a blot at each configured height. The blots follow the hero only sideways.</summary>
    protected void PutAtHeights(BulletConfig con)
    {
        if (config.pos.Count == 0)
            Shots.Put(con, Shots.TargetFoot, blot => blot.warningTime = WarningTimeOf(con));
        foreach (var height in config.pos)
            Shots.Put(con, Shots.TargetFoot with { Y = height.Y }, blot => (blot.warningTime, blot.followX) = (WarningTimeOf(con), true));
    }

    /// <returns>Seconds; 0 for those of the bullet's configuration.</returns>
    private float WarningTimeOf(BulletConfig con) => canAtkNow ? Math.Min(hitflyWarningTime, con.warningTime) : 0;
}

/// <summary>Blots in lanes. Afterwards the pedant may leap over the hero.</summary>
public sealed class Foe43Attack3 : Foe43Attack
{
    private const float Beyond = 6;

    public new Foe43Attack3Config config => (Foe43Attack3Config)base.config;

    public override void createBulletPrepare() => PutAtHeights(config.bulletConfig!);

    public override void runOverAction()
    {
        if (config.moveType == Foe43Attack3MoveType.Blink)
            Perform(LeapOver());
        else
            base.runOverAction();
    }

    private IEnumerable<AttackStep> LeapOver()
    {
        HideByState(true);
        yield return enemy.playJump1Anime();
        Blink.MoveTo(Shots.TargetFoot - new Vector2(Shots.Side * Beyond, 0));
        Blink.Show();
        base.runOverAction();
    }
}

/// <summary>Blots of several kinds, each kind with a wind-up of its own, in turn.</summary>
public sealed class Foe43Attack6 : Foe43Attack
{
    public new Foe43Attack6Config config => (Foe43Attack6Config)base.config;

    public override void runPrepareAction()
    {
        WindUpFor(config.prepareTimes.Cycled(_currentCount));
        createBulletPrepare();
    }

    public override void createBulletPrepare() => PutOffset(config.bulletConfig.Cycled(_currentCount)!);
}
