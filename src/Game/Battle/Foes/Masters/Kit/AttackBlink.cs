namespace Game.Battle;

/// <summary>
/// Lets a foe vanish and appear, as steps of a routine. The animation events "event.show.trigger" and "event.appear.trigger" show
/// the foe before the animation ends.
/// </summary>
public sealed class AttackBlink(FoeBaseAttack attack)
{
    private Foe Enemy => attack.enemy;

    /// <summary>
    /// The entry of <c>moveDistance</c> for the number of blinks that the foe has made. An attack adds its own blink to that
    /// number when it ends.
    /// </summary>
    public float Distance => attack.config.moveDistance.AtOrLast(Enemy.otherData.blinkCount);

    /// <param name="anime">Null for the foe's usual animation.</param>
    /// <returns>Seconds until the foe is gone.</returns>
    public float Vanish(float atLeast = 0, string? anime = null)
    {
        Enemy.removeLinearVelocity();
        Enemy.hiddenByState = Enemy.hideUIByState = true;
        return Math.Max(atLeast, anime == null ? Enemy.playDisappearAnime() : Enemy.playAnime(anime, false));
    }

    /// <summary>
    /// Moves the foe beside its target, to the side that the attack's <c>type</c> names, and turns it to the target.
    /// </summary>
    public void MoveBesideTarget()
    {
        if (attack.attackTarget is { } target)
            Enemy.resetPosition(target, Distance, attack.config.type);
    }

    /// <summary>Moves the foe to a place, as near as the field allows, and turns it to its target.</summary>
    public void MoveTo(Vector2 place)
    {
        Enemy.footCenter = Enemy.getMovePosition(place);
        Enemy.resetDirection();
    }

    /// <param name="anime">Null for the foe's usual animation.</param>
    /// <param name="endsWhenSeen">The step ends with the event that shows the foe, not with the animation.</param>
    public AttackStep Appear(string? anime = null, bool endsWhenSeen = false) => AttackStep.Of(Appearing(anime, endsWhenSeen));

    /// <summary>
    /// Vanishes, to be followed by <see cref="AppearInSmoke"/>. Tells those who listen to the foe's <c>beginMoveEvent</c>.
    /// </summary>
    public float VanishInSmoke(float atLeast)
    {
        var seconds = Vanish(atLeast, "disappear");
        Enemy.runBeginMove();
        return seconds;
    }

    public AttackStep AppearInSmoke() => AttackStep.Of(AppearingInSmoke());

    /// <summary>Vanishes and appears beside the target, a random number of times up to <paramref name="mostTimes"/>.</summary>
    public AttackStep AboutInSmoke(int mostTimes, float disappearTime) =>
        AttackStep.Of(BlinkingAbout(IntConvert.toCCRandomIndex(mostTimes) + 1, disappearTime));

    /// <summary>Shows a cloud of smoke where the foe is. The step ends when the cloud is thickest.</summary>
    public AttackStep Smoke()
    {
        var isThick = false;
        if (Enemy.parentNode.PutFigure("enemy7", Enemy.footCenter, SortingLayer.UnitEffect) is not { } cloud)
            return 0;

        cloud.state.EventReached += (_, _, happened) => isThick |= happened.Name == "atk.appear.trigger";
        return AttackStep.Until(() => isThick, cloud.runRemoveActionByAnimationAsINode("appear"));
    }

    public void Show() => Enemy.hiddenByState = Enemy.hideUIByState = false;

    private IEnumerable<AttackStep> BlinkingAbout(int times, float disappearTime)
    {
        for (var blink = 0; blink < times; blink++)
        {
            yield return VanishInSmoke(disappearTime);
            MoveBesideTarget();
            yield return AppearInSmoke();
        }
    }

    private IEnumerable<AttackStep> AppearingInSmoke()
    {
        yield return Smoke();
        Show();
        Enemy.runEndMove();
    }

    private IEnumerable<AttackStep> Appearing(string? anime, bool endsWhenSeen)
    {
        var length = anime == null ? Enemy.playAppearAnime() : Enemy.playAnime(anime, false);
        yield return AttackStep.Until(() => endsWhenSeen && !Enemy.isHidden, length);
        Show();
    }
}
