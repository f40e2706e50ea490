/*
 * Turns a hit into explosions on the marked heroes, wherever the struck unit is: each active hero
 * with marks gets one bullet and then loses them.
 */
namespace Game.Battle;

/// <summary>A strike that does no damage itself: when it hits, the marks on all heroes explode.</summary>
public class FoeSwordAttack2 : FoeAttack
{
    public new FoeSwordAttack2Config config => (FoeSwordAttack2Config)base.config;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        enemy.disableHitFlyByState = true;
    }

    public override void hurtTargetUnit(HealthUnit unit)
    {
        FoeEffects.Detonate(enemy);
        foreach (var each in unitMgr.activeHeroes())
        {
            // Without a configured bullet the heroes keep their marks.
            if (each is not HealthUnit { signObj.count: > 0 and var marks } hero || config.bulletConfig is not { } bullet)
                continue;

            // The mark count is passed where other attacks pass their attack rate, so three marks
            // give a rate of 3.
            var data = createBulletInstance(bullet, FoeEffects.MarkPlace(hero), marks);
            data.targetUnit = hero;
            data.jqybSignCount = marks;
            enemy.createBullet(data);
            hero.removeSign(marks);
        }
    }
}
