namespace Game.Battle;

/// <summary>Falling swords: a burst around the hero's feet, each of which marks those it hits.</summary>
public abstract class BookLJSkill : BookSkillByMore
{
    private float startRadian;
    private float radian;

    /// <summary>Marks that one sword leaves, before the hero's bonuses.</summary>
    public virtual int swordCount => BookConfig.aCount;

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        startRadian = RandomSync.CCRANDOM_MINUS1_1 * MathF.PI;
        radian = MathF.Tau / Math.Max(bookData.finalCount, 1);
    }

    public override void triggerEffect()
    {
        var place = hero.footCenter + new Vector2(MathF.Cos(startRadian + radian * currentTriggerCount), 0);
        var sword = createBulletInstance(BookConfig.bullet!, place, BookConfig.aRate * (1 + hero.ljDamageRate));
        sword.signCount = Math.Max(hero.minLjSignCount, swordCount + hero.ljSignCount);
        unitMgr.createHeroBullet(sword);
    }
}
