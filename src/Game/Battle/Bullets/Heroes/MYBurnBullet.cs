/*
 * Follows its target and damages it from the animation's events, not by touch, until the animation
 * named in the row has played once.
 */
namespace Game.Battle;

/// <summary>A fire that stays on a unit and hurts it at each beat of the animation.</summary>
public class MYBurnBullet : Bullet
{
    protected override bool needAnimationEvent => true;

    protected override bool playsAtOnce => false;

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.None;

    protected override void popNode()
    {
        base.popNode();
        if (sa == null)
            return;

        sa.zLayer = SortingLayer.UnitEffect;
        sa.zOrder = 0;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Clock.Start(playAnime(bulletConfig.ani, false));
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
            deleteDirty();
        // Once the target has left the field, the reference is dropped for good: the fire burns on
        // where it stands, and later beats hit nobody, even if that unit becomes active again.
        if (instanceData.targetUnit is { active: true } target)
            xy = target.getHurtXY(node.parent!);
        else
            instanceData.targetUnit = null;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == StrikeBeat && instanceData.targetUnit is { } target)
            triggerTargetDamage(target);
    }
}
