namespace Game.Battle;

/// <summary>A book skill with a figure that follows the hero's feet and hides with him.</summary>
public abstract class BookSaSkill : BookSkill
{
    public SkeletonAnimation? sa { get; private set; }

    public bool visible
    {
        get;
        set
        {
            field = value;
            hiddenChangedEvent(hero.isHidden);
        }
    }

    public override void hiddenChangedEvent(bool hidden) => sa?.visible = visible && !hidden;

    public override void update(float dt)
    {
        base.update(dt);
        sa?.xy = hero.footCenter;
    }

    public override void stop(bool dispose)
    {
        removeSa();
        base.stop(dispose);
    }

    /// <summary>It is seen while <see cref="visible"/> is set.</summary>
    /// <returns>The seconds that the animation takes.</returns>
    protected float AddSa(string figure, string animation = "skill1", bool loop = true)
    {
        removeSa();
        sa = CreateEffect(figure);
        hiddenChangedEvent(hero.isHidden);
        return SkeletonAnimation.SetAnimation(sa, animation, loop);
    }

    protected void removeSa()
    {
        sa?.removeFromParent();
        sa = null;
    }
}
