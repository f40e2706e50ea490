namespace Game.Battle;

/// <summary>Falling swords: a burst around the hero's feet. Each sword marks the foes that it hits.</summary>
/// <param name="byChance">Whether the skill only answers a cue with the chance "arate1".</param>
public abstract class BookLJSkill(BookCue cue, BookValue? swords = null, bool byChance = false) : BookSkillByMore
{
    private float startRadian;
    private float radian;

    /// <summary>The number of marks that one sword leaves, without the hero's bonuses.</summary>
    public virtual int swordCount => BookConfig.aCount;

    protected Vector2 NextPlace => hero.footCenter + new Vector2(MathF.Cos(startRadian + radian * currentTriggerCount), 0);

    protected override BookCue Cue => cue;

    protected override bool HearsCue => base.HearsCue && (!byChance || Chance(BookConfig.aRate1));

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        startRadian = RandomSync.CCRANDOM_MINUS1_1 * MathF.PI;
        radian = MathF.Tau / Math.Max(bookData.finalCount, 1);
    }

    public override void triggerEffect()
    {
        var sword = createBulletInstance(BookConfig.bullet!, NextPlace, BookConfig.aRate * (1 + hero.ljDamageRate));
        sword.signCount = Math.Max(hero.minLjSignCount, swordCount + hero.ljSignCount);
        unitMgr.createHeroBullet(sword);
    }

    protected override bool AnswerCue(Foe? foe)
    {
        StartBurst((int)(swords ?? BookValue.Count).Of(bookData));
        return true;
    }
}
