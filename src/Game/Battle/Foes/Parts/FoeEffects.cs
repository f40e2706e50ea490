namespace Game.Battle;

/// <summary>Figures that foes put on the field beside themselves.</summary>
internal static class FoeEffects
{
    /// <param name="layer">One of <see cref="SortingLayer"/>.</param>
    /// <param name="sorted">It stands before or behind others by its place.</param>
    public static SkeletonAnimation? Put(string figure, INode parent, Vector2 place, string layer, int order = 0, bool sorted = false)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation(figure) is not { } effect)
            return null;

        parent.addChild(effect);
        effect.scale = 1;
        effect.enableSort = sorted;
        effect.zLayer = layer;
        effect.zOrder = order;
        effect.xy = place;
        return effect;
    }

    /// <summary>An effect that looks where the foe looks, and removes itself when its animation is over.</summary>
    public static void PlayOnce(string figure, string anime, Foe foe, INode parent, Vector2 place, string layer, float scale)
    {
        if (Put(figure, parent, place, layer) is not { } effect)
            return;

        effect.scale = scale;
        effect.scaleX *= foe.direction;
        effect.runRemoveActionByAnimationAsINode(anime);
    }

    /// <summary>The ground breaks around a foe who comes down on it.</summary>
    /// <param name="width">Of the ground that it strikes.</param>
    public static void Slam(Foe foe, float width)
    {
        const float drawnWidth = 7;
        GameSoundManager.playSFX("SkillSlam", 1);
        PlayOnce(
            "eft_impact_13", "impact1", foe, foe.battleScene.effectNode, foe.footCenter, SortingLayer.GroundEffect, width / drawnWidth);
    }

    /// <summary>The flash with which a foe sets off the marks on its target.</summary>
    public static void Detonate(Foe foe)
    {
        Put("eft_skill_9", foe.parentNode, foe.footCenter, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("skill1");
        GameSoundManager.playSFX("SwordExplode", 1);
    }

    /// <summary>Where marks go off: a little over the head.</summary>
    public static Vector2 MarkPlace(HealthUnit marked) => marked.getHeadXY(marked.parentNode, new Vector2(0, 0.8f));
}
