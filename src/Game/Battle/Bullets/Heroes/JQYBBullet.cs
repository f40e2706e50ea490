/*
 * Stays with its target for the length of one animation, whose events bring the damage and the
 * burst.
 */
namespace Game.Battle;

/// <summary>A burst of signs: the energy of many swords over a unit's head.</summary>
public class JQYBBullet : SwordBurstBullet
{
    /// <summary>The figure of the burst.</summary>
    public virtual string impactSa => "eft_impact_3";

    public void playImpactAni()
    {
        ShowBurst(SkeletonAnimation_Init.getSkeletonAnimation(impactSa), "impact2");
        INodeAction.runDeadWeakShakeAction(battleNode);
        GameSoundManager.playSFX("SwordExplode");
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        // The length of impact1 is the bullet's whole life; enableUpdate deletes it once that has
        // passed.
        Clock.Start(playAnime("impact1", false));
        GameSoundManager.playSFX("SwordExplodeFly");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
            deleteDirty();
        FollowTarget();
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        // Damage needs a target, but the burst below plays without one, too.
        if (happened.Name == StrikeBeat && instanceData.targetUnit is { } target)
            triggerTargetDamage(target);
        playImpactAni();
    }
}
