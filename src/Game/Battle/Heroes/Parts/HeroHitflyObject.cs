namespace Game.Battle;

/// <summary>
/// Throws the foes in front of the hero into the air. Running skills may make some of them be knocked away instead.
/// </summary>
public sealed class HeroHitflyObject
{
    /// <summary>The characters that can be knocked away. Sword fighters and all larger foes cannot.</summary>
    private static readonly HashSet<int> CanBeKnockedOut = [1, 2, 3];

    private readonly HeroSkillObjectByHitfly objByHitfly = new();

    public Hero? hero { get; private set; }

    /// <summary>The foes within reach, the nearest first.</summary>
    public List<Foe> effectTargets { get; } = [];

    public List<Foe> hitflyTargets { get; } = [];

    public Action<Foe>? hitoutEnemyAction { get; set; }

    /// <summary>Called for every foe within reach, whether he is thrown or not.</summary>
    public Action<Foe>? hitflyEnemyAction { get; set; }

    public Action<ESkillEffectParameters>? triggerHitflyFinishAction { get; set; }

    /// <summary>The greatest angle to both sides of the direction that the hero faces, in radians.</summary>
    public float findRadian { get; set; } = MathF.PI;

    /// <summary>The range in metres; 0 uses the hero's own.</summary>
    public float findRange { get; set; }

    /// <summary>The greatest number of foes thrown; 0 uses the hero's own.</summary>
    public int hitflyCount { get; set; }

    public void startWithUnit(Hero hero)
    {
        this.hero = hero;
        clear();
    }

    public void clear()
    {
        effectTargets.Clear();
        hitflyTargets.Clear();
        objByHitfly.clear();
    }

    public void stop() => hero = null;

    public void findEffectTarget()
    {
        effectTargets.Clear();
        if (hero == null)
            return;

        var own = hero.footCenter;
        effectTargets.AddRange(hero.findFrontRadianTarget(findRange == 0 ? hero.hitFlyRange : findRange, findRadian));
        effectTargets.Sort((a, b) => Vector2.DistanceSquared(a.footCenter, own).CompareTo(Vector2.DistanceSquared(b.footCenter, own)));
    }

    public void triggerHitfly()
    {
        if (hero == null)
            return;

        findEffectTarget();
        hitflyTargets.Clear();
        hitflyTargets.AddRange(effectTargets.Where(foe => foe.checkEnterHitflyState(hero))
            .Take(hitflyCount >= 1 ? hitflyCount : hero.hitFlyCount));
        var first = hitflyTargets.FirstOrDefault();

        objByHitfly.clear();
        hero.skillManager.prepareEnterHitflyByHeroSkill(objByHitfly);
        if (objByHitfly.hitout)
            KnockOut(objByHitfly.hitoutCount);

        foreach (var foe in hitflyTargets)
        {
            foe.enterHitFlyState(true, true);
            foe.addNegative(hero.heroConfig.hitfly);
        }

        foreach (var foe in effectTargets.ToArray())
            hitflyEnemyAction?.Invoke(foe);
        triggerHitflyFinishAction?.Invoke(new ESkillEffectParameters
        {
            enemy = first,
            hitflyEnemys = [.. hitflyTargets],
            effectTargets = [.. effectTargets],
            isJinGang = hero.isJinGang,
        });
    }

    private void KnockOut(int count)
    {
        var candidates = hitflyTargets.FindAll(static foe => CanBeKnockedOut.Contains(foe.foeConfig.basic.character));
        for (var i = 0; i < count && candidates.getRandomOneByRemove() is { } foe; i++)
        {
            foe.enterHitoutState();
            foe.addNegative(hero!.heroConfig.hitfly);
            hitoutEnemyAction?.Invoke(foe);
            hitflyTargets.Remove(foe);
        }
    }
}
