/*
 * Shows a strike as two figures, the bullet's own and downSa on the ground layer, for the length
 * of one animation.
 */
namespace Game.Battle;

/// <summary>A strike that bursts out of the ground.</summary>
public class LLBullet : Bullet
{
    private const float DrawnWidth = 6;
    private const int GroundOrder = 10;

    public SkeletonAnimation? downSa { get; private set; }

    public override string zLayer => SortingLayer.GroundEffect;

    protected override bool playsAtOnce => false;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.addHurtSource(UnitHurtSource.TLZ);
        return parameters;
    }

    protected override void popNode()
    {
        base.popNode();
        // The figure is scaled to the bullet's width: a size.X of 9 gives 9 / 6 = 1.5.
        downSa = node.PutFigure("eft_skill_15", default, SortingLayer.Ground, GroundOrder, scale: size.X / DrawnWidth);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        // Only the upper animation sets the clock, so a longer skilldown is cut off when the
        // bullet is deleted.
        Clock.Start(playAnime("skillup", false));
        SkeletonAnimation.SetAnimation(downSa, "skilldown");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
            deleteDirty();
    }

    protected override void pushNode()
    {
        // popNode puts in a new figure each time, so the old one is removed and forgotten here.
        downSa?.removeFromParent();
        downSa = null;
        base.pushNode();
    }
}
