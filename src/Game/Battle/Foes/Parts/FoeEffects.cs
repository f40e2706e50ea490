namespace Game.Battle;

/// <summary>Shows effects that belong to foes.</summary>
internal static class FoeEffects
{
    /// <summary>An effect that looks where the foe looks, and removes itself when its animation is over.</summary>
    public static void PlayOnce(string figure, string anime, Foe foe, INode parent, Vector2 place, string layer, float scale)
    {
        if (parent.PutFigure(figure, place, layer) is not { } effect)
            return;

        effect.scale = scale;
        effect.scaleX *= foe.direction;
        effect.runRemoveActionByAnimationAsINode(anime);
    }

    /// <summary>Shows the ground breaking around a foe that lands.</summary>
    /// <param name="width">Width of the ground that the landing strikes.</param>
    public static void Slam(Foe foe, float width)
    {
        const float drawnWidth = 7;
        GameSoundManager.playSFX("SkillSlam", 1);
        PlayOnce(
            "eft_impact_13", "impact1", foe, foe.battleScene.effectNode, foe.footCenter, SortingLayer.GroundEffect, width / drawnWidth);
    }

    /// <summary>Shows where a foe has shot past: a stroke of dry brush that ends at its body.</summary>
    public static void Streak(Foe foe, Vector2 from, Vector2 to, float timeScale = 1)
    {
        const float drawnLength = 10;
        if (foe.parentNode.PutFigure("eft_skill_68", to + new Vector2(0, foe.size.Y / 2), SortingLayer.UnitEffect) is not { } streak)
            return;

        var way = to - from;
        streak.radian = MathF.Atan2(way.Y, way.X);
        streak.scaleX = way.Length() / drawnLength;
        streak.scaleY = way.X < 0 ? -1 : 1; // the dust stays below
        streak.timeScale = timeScale;
        streak.runRemoveActionByAnimationAsINode("skill1");
    }

    /// <summary>Shows the last blow at a boss.</summary>
    public static void Defeat(Foe boss) => PlayOnce(
        "eft_impact_19", "impact1", boss, boss.battleScene.effectNode, boss.footCenter + new Vector2(0, boss.size.Y / 2),
        SortingLayer.UnitEffect, 1);

    /// <summary>Shows the flash with which a foe lets the marks on its target explode.</summary>
    public static void Detonate(Foe foe)
    {
        foe.parentNode.PutFigure("eft_skill_9", foe.footCenter, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("skill1");
        GameSoundManager.playSFX("SwordExplode", 1);
    }

    /// <summary>Where marks explode: a little above the head.</summary>
    public static Vector2 MarkPlace(HealthUnit marked) => marked.getHeadXY(marked.parentNode, new Vector2(0, 0.8f));
}
