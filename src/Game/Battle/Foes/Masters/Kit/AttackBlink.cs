namespace Game.Battle;

/// <summary>
/// Vanishing and coming back, as steps of a routine. The figure's "event.show.trigger" or "event.appear.trigger" shows the foe early.
/// </summary>
public sealed class AttackBlink(FoeBaseAttack attack)
{
    private Foe Enemy => attack.enemy;

    /// <summary>The entry of <c>moveDistance</c> for the blinks that the foe has made. An attack counts its own when it ends.</summary>
    public float Distance => attack.config.moveDistance.AtOrLast(Enemy.otherData.blinkCount);

    /// <param name="anime">None for the foe's usual one.</param>
    /// <returns>Seconds until it is gone.</returns>
    public float Vanish(float atLeast = 0, string? anime = null)
    {
        Enemy.removeLinearVelocity();
        Enemy.hiddenByState = Enemy.hideUIByState = true;
        return Math.Max(atLeast, anime == null ? Enemy.playDisappearAnime() : Enemy.playAnime(anime, false));
    }

    /// <summary>On the side that the attack's <c>type</c> names, looking at the target.</summary>
    public void MoveBesideTarget()
    {
        if (attack.attackTarget is { } target)
            Enemy.resetPosition(target, Distance, attack.config.type);
    }

    /// <summary>As near to a place as the field allows, looking at the target.</summary>
    public void MoveTo(Vector2 place)
    {
        Enemy.footCenter = Enemy.getMovePosition(place);
        Enemy.resetDirection();
    }

    /// <param name="anime">None for the foe's usual one.</param>
    /// <param name="endsWhenSeen">The step ends with the event that shows the foe, not with the animation.</param>
    public AttackStep Appear(string? anime = null, bool endsWhenSeen = false) => AttackStep.Of(Appearing(anime, endsWhenSeen));

    public void Show() => Enemy.hiddenByState = Enemy.hideUIByState = false;

    private IEnumerable<AttackStep> Appearing(string? anime, bool endsWhenSeen)
    {
        var length = anime == null ? Enemy.playAppearAnime() : Enemy.playAnime(anime, false);
        yield return AttackStep.Until(() => endsWhenSeen && !Enemy.isHidden, length);
        Show();
    }
}
