namespace Game.Battle;

/// <summary>An attack in which the foe doesn't turn after the hero by itself.</summary>
public abstract class FoeFixedAttack : FoeAttack
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.checkResetDirection = false;
    }

    /// <summary>Begins a wind-up that a subclass times itself.</summary>
    /// <param name="anime">None for the configured one.</param>
    /// <param name="seconds">0 for as long as the animation takes.</param>
    protected void WindUpFor(float seconds, string? anime = null)
    {
        BeginWindUp();
        if (config.ignoreHitfly)
            enemy.disableHitFlyByState = true;
        var length = anime == null ? enemy.playAttackPrepareAnime(config) : enemy.playAnime(anime, false);
        _delay = Capped(seconds > 0 ? seconds : length);
        FitAnimation(length, _delay);
    }

    /// <summary>For attacks in which each strike has a wind-up of its own.</summary>
    protected void WindUpAgainOrEnd() => status = attackCountOver ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;
}
