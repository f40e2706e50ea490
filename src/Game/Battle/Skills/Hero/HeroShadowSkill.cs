/*
 * Makes the hero attack in the direction he faces whenever the delay has passed, and keeps a
 * figure on his node until the skill stops.
 */
namespace Game.Battle;

/// <summary>Makes a shadow of the hero strike again and again.</summary>
public class HeroShadowSkill : HeroBaseSkill
{
    private const float Delay = 0.35f;

    private SkeletonAnimation? sa;
    private float currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentDelay = 0;
        sa = hero.node.PutFigure("eft_skill_53", default, SortingLayer.UnitEffect);
        sa?.setAnimation("skill", true);
    }

    public override void enableUpdate(float dt)
    {
        currentDelay += dt;
        // The time is reset only when an attack begins, so a refused one is retried in the next
        // frame.
        if (currentDelay >= Delay && hero.enterAttackState(hero.scaleX < 0 ? -1 : 1, true))
            currentDelay = 0;
    }

    public override void stop(bool dispose)
    {
        INodeChild.removeFromParent(ref sa);
        base.stop(dispose);
    }
}
