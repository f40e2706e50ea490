namespace Game.Battle;

/// <summary>An attack for which the foe vanishes. However the attack ends, the foe is visible again then.</summary>
public abstract class FoeBaseBlinkAttack : FoeBombAttack
{
    protected override int CountedBlinks => 1;

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            HideByState(false);
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == "event.show.trigger")
            HideByState(false);
    }
}
