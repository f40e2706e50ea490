namespace Game.Battle;

/// <summary>The sword energy that the hero has gathered. It is not counted over his head: it circles at his feet.</summary>
public sealed class HeroSignObject : UnitSignObject
{
    /// <summary>Most heroes never have any, so it is made when it is first seen.</summary>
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
