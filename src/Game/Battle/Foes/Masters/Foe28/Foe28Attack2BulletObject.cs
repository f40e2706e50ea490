/*
 * Shows a volley as animated strikes and passes a single hit on to its ring. The ring calls start
 * once, then update each frame until IsOver, and stop to remove the figures.
 */
namespace Game.Battle;

/// <summary>One volley on a ring, shown in two halves. Only the first event of all its strikes hurts.</summary>
public sealed class Foe28Attack2BulletObject(Foe28Attack2Object atkObject)
{
    private const int Halves = 2;
    private const int Animes = 8;
    private const float HalfInterval = 1 / 30f;

    private readonly List<SkeletonAnimation> _sas = [];
    private readonly AttackRoutine routine = new();
    /// <summary>
    /// Seconds until the longest strike animation ends.
    /// </summary>
    private float _animeDelay;
    private bool _triggerAtkEvent;

    /// <summary>
    /// The delay is 0 before the first half appears, so the routine has to be checked too.
    /// </summary>
    public bool IsOver => !routine.IsRunning && _animeDelay <= 0;

    public Foe28Attack2BulletObject start()
    {
        routine.Start(AttackStep.Series(Halves, HalfInterval, _ => StrikeHalf()));
        return this;
    }

    public void update(float dt)
    {
        // Counted down before the routine runs, so that a strike which starts in this frame
        // doesn't lose the frame's time.
        _animeDelay -= dt;
        routine.Update(dt);
    }

    public void stop()
    {
        foreach (var strike in _sas)
        {
            strike.state.EventReached -= AnimationState_Event;
            strike.removeFromParent();
        }

        _sas.Clear();
    }

    private void StrikeHalf()
    {
        // Two halves make 12 strikes on a big ring and 6 on a small one.
        for (var left = atkObject.IsBig ? 6 : 3; left > 0; left--)
        {
            var place = atkObject.getAmmoPos();
            if (atkObject.enemy.parentNode.PutFigure(Foe28Attack2Object.Figure, place, SortingLayer.Unit) is not { } strike)
                return;

            strike.state.EventReached += AnimationState_Event;
            // The eight animations are used in turn over both halves: the ninth strike of a big
            // ring starts again with ammo1.
            _animeDelay = Math.Max(_animeDelay, strike.setAnimation($"ammo{_sas.Count % Animes + 1}", false));
            _sas.Add(strike);
        }
    }

    private void AnimationState_Event(Skeleton figure, AnimationTrack track, AnimationEvent happened)
    {
        if (_triggerAtkEvent || happened.Name != "event.atk.trigger")
            return;

        // Besides limiting the damage, this makes each volley count once in the ring's tally,
        // which hides the warning after the third.
        _triggerAtkEvent = true;
        atkObject.triggerHurtAttackTarget();
    }
}
