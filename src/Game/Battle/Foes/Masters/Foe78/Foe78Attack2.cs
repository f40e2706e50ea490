/*
 * Staggers the dashes of several copies by their foeIndex and makes them finish together.
 * AwaitTurn lands a hidden copy and delays its dash, the base class runs the dash and strike, and
 * AwaitOthers hides the copy until the last one is due to be done.
 */
namespace Game.Battle;

/// <summary>
/// The thief's copies land around the hero, dash one after the other and vanish. The attack ends for all of them at once.
/// </summary>
public sealed class Foe78Attack2 : FoeDashAttack
{
    /// <summary>Seconds that are left out at the end of the strike's animation.</summary>
    private const float CutOff = 0.8f;

    public new Foe78Attack2Config config => (Foe78Attack2Config)base.config;

    public override bool needEnableHitfly => false;

    protected override int CountedBlinks => 1;

    protected override bool KeepsFacing => false;

    public override bool StaysHidden(State? next) => !enemy.visible;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.disableHitFlyByState = true;
    }

    public override void prepare() => Perform(AwaitTurn());

    public override void playAttackAnime()
    {
        base.playAttackAnime();
        // Has to follow the base call, which sets the clock for this animation.
        Clock.Length -= CutOff;
    }

    public override void eventAtkTrigger()
    {
        if (status == FoeAttackStatus.Stay)
            StartHitting(attackRate);
    }

    public override void runStayOverAction() => Perform(AwaitOthers());

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name is "event.show.trigger" or "event.hide.trigger")
            HideByState(happened.Name == "event.hide.trigger");
    }

    private IEnumerable<AttackStep> AwaitTurn()
    {
        // A copy that is already in full view skips the landing and waits where it stands.
        if (!enemy.visible || enemy.hideUI)
        {
            var places = config.pos.ToList();
            // Copies with the same seed get the same order, so their different indexes still lead
            // to different entries. The list is a copy, which leaves the settings unshuffled.
            if (config.randomPos)
                places.shuffleBySeed(enemyData.splitIndexObj?.seed ?? 0);
            enemy.visible = true;
            Blink.MoveTo(Shots.TargetFoot + places.AtOrLast(enemyData.foeIndex));
            yield return Blink.Appear("jump2");
        }

        enemy.resetDirection();
        enemy.playHoldAnime();
        yield return config.indexDelay * enemyData.foeIndex;
        base.prepare();
    }

    private IEnumerable<AttackStep> AwaitOthers()
    {
        LeavePhase();
        HideByState(true);
        enemy.visible = false;
        // Makes up for the delay in AwaitTurn: with a last index of 3 and 0.4 seconds between
        // copies, copy 1 waited 0.4 and now waits 0.8. Without split data it is 0.
        yield return (enemyData.splitIndexObj?.foeIndex - enemyData.foeIndex ?? 0) * config.indexDelay;
        status = FoeAttackStatus.Over;
    }
}
