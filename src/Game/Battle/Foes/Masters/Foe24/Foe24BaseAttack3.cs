/*
 * Plays the leap and the dive as one sequence of timed steps, started on entering the state.
 * Meanwhile each animation event goes on to KiteDive, which moves the foe, and the attack trigger
 * lets it test for a hit. Subclasses react to the leap in OnLeap and to the end of the dive in
 * OnDived.
 */
namespace Game.Battle;

/// <summary>The kite flyer leaps above his target and dives onto that place.</summary>
public abstract class Foe24BaseAttack3 : Foe24BaseAttack
{
    public override bool needAttackObject => true;

    private KiteDive Dive => field ??= new KiteDive(this);

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Perform(LeapAndDive());
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Leaving the state can cut the sequence off at any step, so the dust is removed here and
        // not in LeapAndDive.
        Dive.End();
        if (!disposed)
            warningObject.hideWarning();
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        Dive.Follow(happened);
    }

    public override void eventAtkTrigger()
    {
        FoeAttackAtkObject_TriggerAttackEvent();
        warningObject.hideWarning();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => Dive.Strike();

    /// <param name="seconds">Seconds that the leap takes.</param>
    protected abstract void OnLeap(float seconds);

    protected virtual void OnDived() { }

    private IEnumerable<AttackStep> LeapAndDive()
    {
        resetHurtId();
        var seconds = Leap();
        OnLeap(seconds);
        yield return seconds;
        yield return Dive.Begin();
        OnDived();
        yield return Dive.Recover();
        enemy.playHoldAnime();
        stateOver();
    }
}
