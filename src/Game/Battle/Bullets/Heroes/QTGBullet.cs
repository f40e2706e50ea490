/*
 * A pillar bullet stays harmless until its animation's strike event. popNode adds the ground
 * figure, popExtraParts disarms the bullet and starts the clock with the length of a random rise,
 * AnimationEvent arms it, and enableUpdate deletes it when the clock runs out.
 */
namespace Game.Battle;

/// <summary>Rises from the ground, and hurts from its animation's beat to the animation's end.</summary>
public class QTGBullet : Bullet
{
    private const int Variants = 3;

    private SkeletonAnimation? _groupSa;

    public override string zLayer => SortingLayer.Unit;

    protected override bool playsAtOnce => false;

    protected override bool needAnimationEvent => true;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    public override bool checkContactUnit(Unit unit) => _canTriggerHurt && base.checkContactUnit(unit);

    protected override void popNode()
    {
        base.popNode();
        SortFigure();
        _groupSa = node.PutFigure("eft_skill_27", default, SortingLayer.GroundEffect);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Disarm();
        SkeletonAnimation.SetAnimation(_groupSa, "skilldown1");
        // The added 1 turns an index from 0 to 2 into skillup1 to skillup3; the length that
        // playAnime returns becomes the bullet's lifetime.
        Clock.Start(playAnime($"skillup{IntConvert.toCCRandomIndex(Variants) + 1}", false));
    }

    protected override void pushNode()
    {
        INodeChild.removeFromParent(ref _groupSa);
        base.pushNode();
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
            deleteDirty();
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        // checkContactUnit turns every unit away until this flag is set, so arming alone would
        // hurt nobody.
        _canTriggerHurt = true;
        TapticEngine.TriggerLight();
        INodeAction.runDeadWeakShakeAction2(battleNode);
        Arm();
    }
}
