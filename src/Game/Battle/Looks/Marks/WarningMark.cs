namespace Game.Battle;

/// <summary>
/// The red exclamation mark beside the head of a unit that is about to strike, which tells it apart in a crowd.
/// </summary>
internal sealed class WarningMark
{
    private const float PopTime = 0.12f;
    private const float PopScale = 1.5f;
    private const float Size = 1.3f;

    /// <summary>The mark's distance behind the head, where neither the weapon nor the health bar is.</summary>
    private const float Behind = 0.55f;

    private const float Height = 0.95f;

    private CCSprite? sprite;

    /// <param name="seconds">Seconds since the unit began to wind up.</param>
    public void Show(Unit attacker, float seconds)
    {
        if (sprite == null)
        {
            sprite = CCSprite.sprite("ui://EducationOtherUI/WarningMark");
            attacker.battleScene.bgEffectNode.addChild(sprite);
            sprite.zLayer = SortingLayer.Decoration;
            sprite.zOrder = 0;
            sprite.alpha = 1;
        }

        var back = attacker.isFaceRight ? -1 : 1;
        sprite.visible = true;
        sprite.xy = attacker.footCenter + new Vector2(back * (attacker.size.X / 2 + Behind), attacker.size.Y * Height);
        sprite.scale = Size * float.Lerp(PopScale, 1, Math.Min(seconds / PopTime, 1));
    }

    public void Hide()
    {
        sprite?.visible = false;
    }

    public void Remove() => INodeChild.removeFromParent(ref sprite);
}
