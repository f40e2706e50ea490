namespace Game.Battle;

/// <summary>With each wind-up of the pedant, a blot rises under the hero. The strike itself hurts nobody.</summary>
public class RisingBlotsAttack : FoeFixedAttack
{
    public new RisingBlotsConfig config => (RisingBlotsConfig)base.config;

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
