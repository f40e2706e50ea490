/*
 * Starts the hero off in battle: it lets his UI show and passes straight on to HeroHold, which
 * Init must have allowed.
 */
namespace Game.Battle;

/// <summary>The hero's first state in a battle.</summary>
public sealed class HeroAwake : HeroBaseState
{
    public override string stateType => nameof(HeroAwake);

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(HeroHold);
    }

    public override void DidEnter(State? previous)
    {
        hero.hideUIByState = false;
        machine.TryEnter(HeroHold);
    }
}
