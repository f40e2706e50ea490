/*
 * Rests the hero and sets off his second charge once he has waited long enough.
 */
namespace Game.Battle;

/// <summary>The hero stands ready. All other states lead back to this one.</summary>
public sealed class HeroHold : HeroBaseState
{
    private float waited;

    public override string stateType => nameof(HeroHold);

    public override bool IsValidNextState(State? next) => true;

    public override void DidEnter(State? previous)
    {
        waited = 0;
        hero.movePosition(hero.footCenter);
        hero.playHoldAnime();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // The time is added only if both earlier tests pass. An interruption within this state
        // thus pauses the wait: with a limit of 3 s, 2 s before it and 1 s after it suffice.
        if (!ins.canCharge2 || !battleObject.isProgress || (waited += dt) < ins.triggerCharge2Time)
            return;

        waited = 0;
        hero.triggerCharge2State(hero.direction);
    }
}
