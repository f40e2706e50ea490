namespace Game.Battle;

/// <summary>
/// Keeps the fight in the picture: the view makes room for a boss, who never covers the hero, and lifts a fight at the front off the
/// buttons.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>Of the way from hero to boss. More than half, since a boss is the wider one.</summary>
    private const float BossShare = 0.68f;

    private const float LargestLean = 5.4f;

    /// <summary>Who goes farther from the hero doesn't fit into the picture with him. Then the view goes back to the hero.</summary>
    private const float FarthestBoss = 12;

    /// <summary>Whoever stands farther to the front comes close to the buttons.</summary>
    private const float FrontLine = -1.8f;

    /// <summary>Less than the height of the tab bar, which hides the ground's lower edge then.</summary>
    private const float DeepestDip = 1.2f;

    private const float FramingSpeed = 7;

    private Foe? BossInView => stageObj?.foes.Find(static foe => foe is { nodeExist: true, isBoss: true });

    private void FrameFight(float dt)
    {
        if (hero is { nodeExist: true })
            hero.heroNode.sa?.zOrder = BossInView == null ? 0 : 1;
        if (mainNode.battleCamera is { } view)
            view.Lean = Vector2.Lerp(view.Lean, WantedLean(), Math.Min(1, FramingSpeed * dt));
    }

    private Vector2 WantedLean()
    {
        if (hero is not { nodeExist: true } || stageObj is not { foes.Count: > 0 })
            return Vector2.Zero;

        var own = hero.footCenter;
        var gap = BossInView is { } boss ? boss.footCenter.X - own.X : 0;
        var largest = Math.Clamp(LargestLean - 2 * (Math.Abs(gap) - FarthestBoss), 0, LargestLean);
        var aside = Math.Clamp(gap * BossShare, -largest, largest);
        var front = own.Y;
        foreach (var foe in stageObj.foes)
            front = foe.nodeExist ? Math.Min(front, foe.footCenter.Y) : front;
        return new Vector2(aside, mainNode.inNormalBattle ? Math.Clamp(front - FrontLine, -DeepestDip, 0) : 0);
    }
}
