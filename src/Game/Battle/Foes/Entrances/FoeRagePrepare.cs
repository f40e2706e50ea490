/*
 * Puts a rage between the jump's last phase and the end of the state. The overridden runOverAction
 * starts it, and Update then carries the separate status through the animation and a pause before
 * calling the base version, which closes the entrance. Jump and rage share one Clock.
 */
namespace Game.Battle;

/// <summary>The foe rages at the end of its entrance. Hits can't launch it into the air until that is over.</summary>
public class FoeRagePrepare : FoeJumpPrepare
{
    private const float RageTime = 2;

    private float rageLength;

    public FoeRagePrepareStatus status { get; private set; }

    public override bool canMix => false;

    public override void DidEnter(State? previous)
    {
        // Reset before the base call, which may reach runOverAction at once for a part or a stage
        // change; a later reset would wipe out the rage just begun.
        status = FoeRagePrepareStatus.None;
        base.DidEnter(previous);
        enemy.disableHitFlyByState = true;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // The status is tested first so that the clock isn't advanced a second time during the
        // jump's own phases.
        if (status is not (FoeRagePrepareStatus.Stay or FoeRagePrepareStatus.StayOver) || !Clock.Passed(dt))
            return;

        if (++status == FoeRagePrepareStatus.Over)
        {
            base.runOverAction();
            return;
        }

        enemy.playHoldAnime();
        // Fills the rage up to RageTime: after an animation of 1.5 seconds the foe holds for
        // another 0.5.
        Clock.Start(RageTime - rageLength);
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.disableHitFlyByState = false;
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == "event.rage.start")
            enemy.triggerRageSkill();
    }

    public override void runOverAction()
    {
        status = FoeRagePrepareStatus.Stay;
        // Normally WillExit reveals the foe, but the rage plays before that.
        HideByState(false);
        enemy.visible = true;
        Clock.Start(rageLength = enemy.playRageAnime());
        enemy.damageTextObject.addText(LocalizedUtils.StringForKey("开启认真模式"), DamageTextType.heal, isNews: true);
    }
}

/// <summary>
/// Update steps through these with ++, so they must stay consecutive.
/// </summary>
public enum FoeRagePrepareStatus
{
    None = 0,
    Stay = 1,
    StayOver = 2,
    Over = 3,
}
