/*
 * Keeps a burst above its target's head while the animation plays, and damages the target at the
 * beat if it is still live.
 */
namespace Game.Battle;

/// <summary>A burst over the head of a foe who took a critical hit.</summary>
public sealed class Book11Bullet : OneAnimationBullet
{
    private static readonly Vector2 OverHead = new(0, 0.8f);
    private static readonly Vector2 ToBurst = new(0, -2);

    protected override string Anime => "impact1";

    protected override void Place()
    {
        DrawOn(SortingLayer.UnitEffect);
        sa?.scale = SwordBurstBullet.Size;
    }

    protected override void Follow()
    {
        // Once LiveTarget is null, the stored target is cleared as well, and the burst stays at
        // its last place.
        instanceData.targetUnit = LiveTarget;
        xy = LiveTarget?.getHeadXY(parentNode, OverHead) ?? xy;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == StrikeBeat && LiveTarget is { } target)
            triggerTargetDamage(target);
        // Put on the parent node, so this effect runs its own animation and is not tied to the
        // bullet's.
        parentNode.PutFigure("eft_impact_3", xy + ToBurst, SortingLayer.UnitEffect, scale: SwordBurstBullet.Size)
            ?.runRemoveActionByAnimationAsINode("impact2");
        INodeAction.runDeadWeakShakeAction(battleNode);
    }
}
