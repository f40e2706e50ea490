namespace Game.Battle;

/// <summary>From the air the kite flyer summons his paper copies. He comes down when the last of them is gone.</summary>
public class Foe24Attack2 : Foe24BaseAttack
{
    private const float LandTime = 0.3f;

    public override bool IsHarmful => false;

    protected FoeSummonObject? _summonObj { get; set; }

    /// <summary>Speed of the animations with which the foe leaps and summons.</summary>
    protected virtual float Pace => 1;

    protected virtual float LongestHover => float.MaxValue;

    public override void DidEnter(State? previous)
    {
        _summonObj = null;
        base.DidEnter(previous);
        Perform(Call());
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name != "event.call.trigger")
            return;

        Dismiss();
        _summonObj = Summon(config.summon);
    }

    /// <summary>Removes the summoned copies, before another summon and before the landing. By default they stay.</summary>
    protected virtual void Dismiss() { }

    private IEnumerable<AttackStep> Call()
    {
        enemy.timeScaleRate = Pace;
        yield return Leap() / Pace;
        yield return enemy.playAnime("call4", false) / Pace;
        enemy.playAnime("hold2", true);
        yield return AttackStep.Until(() => _summonObj is not { deleteLater: false }, LongestHover);
        Dismiss();
        enemy.playHoldAnime();
        KiteDive.Descend(enemy, LandTime);
        yield return LandTime;
        Land();
        HideByState(false);
        stateOver();
    }
}
