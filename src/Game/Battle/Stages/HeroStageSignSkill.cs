/*
 * Waits on the hero's mark counter in a wave that has a sign rule; once the count reaches the
 * rule's threshold, a foe bullet falls on him and uses up his marks.
 */
namespace Game.Battle;

/// <summary>In a wave with a rule for marks, the marks on the hero explode once there are enough of them.</summary>
public sealed class HeroStageSignSkill : HeroBaseSkill
{
    private ChapterWaveSignConfig _signConfig = null!;

    /// <summary>Damage for each mark.</summary>
    private double _attack;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var stage = hero.battleObject.stageObj;
        // With no rule or no signObj nothing is subscribed, so changeCountEvent only runs after
        // _signConfig is set.
        if (stage.waveConfig?.sign is not { } rule || hero.signObj is not { } signs)
            return;

        _signConfig = rule;
        // With a difficulty of attack 100 and attackRate 2, a rule attack of 5 gives 110 for each
        // mark.
        _attack = stage.difficulty is { } difficulty ? difficulty.attack + difficulty.attackRate * rule.attack : rule.attack;
        Scope.Listen(signs, it => it.changeCountEvent += changeCountEvent);
    }

    private void changeCountEvent()
    {
        if (hero.signObj!.count >= _signConfig.signCount)
            createBullet();
    }

    private void createBullet()
    {
        hero.AddEffect("eft_skill_9", SortingLayer.GroundEffect, hero.footCenter)?.runRemoveActionByAnimationAsINode("skill1");
        GameSoundManager.playSFX("SwordExplode");
        var signs = hero.signObj!.count;
        if (signs <= 0 || _signConfig.bulletConfig is not { } bullet)
            return;

        // The count read above sets both the damage and the number of marks removed: 4 marks at
        // 110 make 440.
        unitMgr.createFoeBullet(new BulletInstanceData(bullet, null, FoeEffects.MarkPlace(hero))
        {
            attackRate = bullet.attackRate,
            targetUnit = hero,
            actualAttack = _attack * signs,
            jqybSignCount = signs,
        });
        hero.removeSign(signs);
    }
}
