/*
 * Plays one animation on the ground and lives exactly as long as it. popExtraParts starts the
 * clock with the animation's length, and the beat in AnimationEvent sets _canTriggerHurt, until
 * which touching the blast does no harm. From then on enableUpdate deals the hits, and
 * canTriggerHurt leaves out units whose feet are outside the band.
 */
namespace Game.Battle;

/// <summary>
/// An explosion on the ground. At its animation's beat it hits everybody once who has touched it and stands at its height.
/// </summary>
public abstract class GroundBombBullet : FoeBaseBullet
{
    public override string zLayer => SortingLayer.Unit;

    protected override bool needAnimationEvent => true;

    protected override BulletType Shape => BulletType.Capsule;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override bool HitsByTouch => false;

    public override bool canTriggerHurt(Unit target) => InBand(target.footCenter) && base.canTriggerHurt(target);

    protected override void popNode()
    {
        base.popNode();
        SortFigure();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Clock.Start(playAnime(instanceData.ani ?? "", false));
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Comes before the clock check, so the update that ends the animation can still deal hits.
        updateTriggerHurtByOnce();
        if (Clock.Passed(dt))
            deleteDirty();
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        _canTriggerHurt = true;
        GameSoundManager.playSFX("SkillSlam", 1);
        INodeAction.runBulletWeakShakeAction(battleNode);
    }
}
