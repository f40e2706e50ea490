namespace Game.Battle;

/// <summary>The figure of a growth skill, which follows the hero's feet and hides with him.</summary>
public partial class GrowthSkill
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

    protected virtual Vector2 FigurePlace => hero.footCenter;

    /// <summary>A figure at the hero's feet, among the effects on units. Whoever asks for it removes it.</summary>
    protected SkeletonAnimation? CreateEffect(string figure)
    {
        var effect = SkeletonAnimation_Init.getSkeletonAnimation(figure);
        if (effect == null)
            return null;

        heroNode.parent!.addChild(effect);
        effect.zLayer = SortingLayer.UnitEffect;
        effect.zOrder = 0;
        effect.enableSort = false;
        effect.xy = hero.footCenter;
        return effect;
    }

    /// <summary>It is seen while <see cref="visible"/> is set.</summary>
    /// <returns>The seconds that the animation takes.</returns>
    protected internal float AddSa(string figure, string animation = "skill1", bool loop = true)
    {
        removeSa();
        sa = CreateEffect(figure);
        hiddenChangedEvent(hero.isHidden);
        return SkeletonAnimation.SetAnimation(sa, animation, loop);
    }

    /// <summary>A figure at the hero's feet that plays once and goes, beside the skill's own.</summary>
    protected void Flash(string figure, string animation) => CreateEffect(figure)?.runRemoveActionByAnimationAsINode(animation);

    protected void removeSa()
    {
        sa?.removeFromParent();
        sa = null;
    }
}
