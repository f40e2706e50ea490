namespace Game.Battle;

/// <summary>The signs on the hero. They circle at his feet instead of being counted over his head.</summary>
public sealed class HeroSignObject : UnitSignObject
{
    /// <summary>The figure of the signs. It is created at its first use, because most heroes never get any.</summary>
    public SkeletonAnimation? sa { get; private set; }

    public override void update(float dt)
    {
        base.update(dt);
        sa?.xy = unit.groundCenter;
    }

    public override void stop()
    {
        sa?.removeFromParent();
        sa = null;
        base.stop();
    }

    protected override void Unit_HideUIChangedEvent(bool hide)
    {
        base.Unit_HideUIChangedEvent(hide: true);
        var seen = !hide && status == UnitSignStatus.Stay;
        if (seen && sa == null)
        {
            sa = ((Hero)unit).AddEffect("eft_skill_57", SortingLayer.UnitEffect, unit.groundCenter);
            sa?.setAnimation("skill1", true);
        }

        sa?.visible = seen;
    }
}
