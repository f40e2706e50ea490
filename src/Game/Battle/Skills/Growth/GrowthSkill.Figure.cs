namespace Game.Battle;

/// <summary>The figure of a growth skill, which follows the hero's feet and is hidden with him.</summary>
public partial class GrowthSkill
{
    private float figureLeft;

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

    /// <summary>Creates a figure at the hero's feet, below the danger zones. The caller removes it.</summary>
    protected SkeletonAnimation? CreateEffect(string figure)
    {
        var effect = heroNode.parent!.PutFigure(figure, hero.footCenter, SortingLayer.GroundEffect);
        if (hero.isShadow || hero.isAI)
            effect?.setAlpha(0); // they would hide the hero among them
        return effect;
    }

    /// <summary>Adds the skill's figure, which is shown while <see cref="visible"/> is set.</summary>
    /// <returns>Length of the animation in seconds.</returns>
    protected internal float AddSa(string figure, string animation = "skill1", bool loop = true)
    {
        removeSa();
        figureLeft = float.PositiveInfinity;
        sa = CreateEffect(figure);
        if (sa != null && loop && BookAura.All.Contains(figure) && !hero.isShadow && !hero.isAI)
            hero.auras.Add(sa, figure);
        hiddenChangedEvent(hero.isHidden);
        return SkeletonAnimation.SetAnimation(sa, animation, loop);
    }

    /// <summary>Plays the skill's figure once. It follows the hero, and disappears at the end.</summary>
    protected void FlashSa(string figure)
    {
        visible = true;
        figureLeft = AddSa(figure, "skill2", loop: false);
    }

    /// <summary>Plays a second figure once at the place where the hero stands.</summary>
    protected void Flash(string figure, string animation) => CreateEffect(figure)?.runRemoveActionByAnimationAsINode(animation);

    protected void removeSa()
    {
        if (sa == null)
            return;

        hero.auras.Remove(sa);
        sa.removeFromParent();
        sa = null;
    }

    private void UpdateSa(float dt)
    {
        sa?.xy = FigurePlace;
        if ((figureLeft -= dt) <= 0)
            removeSa();
    }
}
