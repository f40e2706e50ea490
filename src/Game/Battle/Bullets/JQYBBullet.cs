/*
 * Hovers over the head of a target while its animation plays, and hurts that target at the
 * animation's strike event rather than by touch. popExtraParts starts the animation and takes its
 * length as the bullet's lifetime; enableUpdate follows the target until then. AnimationEvent
 * deals the damage and calls playImpactAni for the burst, the shake and the sound.
 */
using System.Numerics;
using Engine.Figures;
using Game.App;
using Game.Battle.Heroes;
using Game.Core;
using Game.UI;

namespace Game.Battle.Bullets;

/// <summary>The energy of many swords bursts over somebody's head.</summary>
public class JQYBBullet : Bullet
{
    private const float OverHead = 0.8f;
    private const float BurstBelow = 2;

    /// <summary>The figure of the burst.</summary>
    public virtual string impactSa => "eft_impact_3";

    protected override bool needAnimationEvent => true;

    protected override bool playsAtOnce => false;

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.addHurtSource(UnitHurtSource.JQYB);
        return parameters;
    }

    public override void triggerTargetDamageSucc(Unit unit)
    {
        // Only a Hero has this hook, so for another source the cast gives null and nothing is
        // raised.
        base.triggerTargetDamageSucc(unit);
        (instanceData.sourceUnit as Hero)?.triggerJQYBAction?.Invoke(instanceData.equipmentSkill, instanceData);
    }

    public void playImpactAni()
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation(impactSa) is { } burst)
        {
            // The burst hangs on the bullet's parent, not on the bullet, so it can play to its end
            // after the bullet is deleted. It removes itself when "impact2" is over.
            node.parent!.addChild(burst);
            burst.zLayer = SortingLayer.Decoration;
            burst.zOrder = 0;
            burst.enableSort = false;
            burst.xy = xy - new Vector2(0, BurstBelow);
            burst.runRemoveActionByAnimationAsINode("impact2");
        }

        INodeAction.runDeadWeakShakeAction(battleNode);
        GameSoundManager.playSFX("SwordExplode");
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        bulletType = BulletType.Circle;
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        _damageObject.damageType = DamageType.None;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (sa != null)
        {
            sa.scale = 1;
            sa.zLayer = SortingLayer.Decoration;
            sa.zOrder = 0;
        }

        _currentDelay = 0;
        _delay = playAnime("impact1", false);
        GameSoundManager.playSFX("SwordExplodeFly");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Passed(dt))
            deleteDirty();
        // Once the target is inactive it is forgotten for good: the bullet stays at its last
        // place, and a later strike event still shows the burst but hurts nobody.
        if (instanceData.targetUnit is { active: true } target)
            xy = target.getHeadXY(node.parent!, new Vector2(0, OverHead));
        else
            instanceData.targetUnit = null;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == StrikeBeat && instanceData.targetUnit is { } target)
            triggerTargetDamage(target);
        playImpactAni();
    }
}
