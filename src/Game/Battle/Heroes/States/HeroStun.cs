/*
 * Keeps the hero from attacking for hero.stunTime seconds: DidEnter sets the flag and the timer,
 * Update counts down, and WillExit clears the flag.
 */
namespace Game.Battle;

/// <summary>The hero is stunned and cannot act for a while.</summary>
public sealed class HeroStun : HeroBaseState
{
    private float left;

    public override string stateType => nameof(HeroStun);

    public override string nextStateType => HeroHold;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.UnionWith([HeroHold, HeroDeath]);
    }

    public override void DidEnter(State? previous)
    {
        statePrepare();
        battleObject.disbaleAttack = true;
        left = hero.stunTime;
        hero.playHoldAnime();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Once the state is over the timer stands still, so stateOver is not called here again.
        if (!isStateOver && (left -= dt) <= 0)
            stateOver();
    }

    /// <summary>
    /// Runs whichever state follows, so the block on attacks does not outlast the stun.
    /// </summary>
    public override void WillExit(State? next, bool disposed) => battleObject.disbaleAttack = false;
}
