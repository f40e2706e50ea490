namespace Game.Battle;

/// <summary>An attack during which the foe doesn't turn to its target by itself.</summary>
public abstract class FoeFixedAttack : FoeAttack
{
    protected override bool KeepsFacing => false;

    /// <summary>Begins a wind-up whose length the subclass chooses.</summary>
    /// <param name="anime">Null for the configured animation.</param>
    /// <param name="seconds">0 for as long as the animation takes.</param>
    protected void WindUpFor(float seconds, string? anime = null)
    {
        BeginFirmWindUp();
        var length = anime == null ? enemy.playAttackPrepareAnime(config) : enemy.playAnime(anime, false);
        Clock.Start(Capped(seconds > 0 ? seconds : length));
        FitAnimation(length, Clock.Length);
    }
}
