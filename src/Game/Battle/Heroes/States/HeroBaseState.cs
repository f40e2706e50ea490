namespace Game.Battle;

/// <summary>What all states of the hero have in common: he can leave any of them when the place changes.</summary>
public abstract class HeroBaseState : UnitBaseState
{
    public Hero hero { get; private set; } = null!;

    public HeroIns ins => hero.ins;

    public SkinIns skinIns => hero.skinIns;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        hero = (Hero)machine.unit;
        validNextStates.UnionWith([HeroReset, HeroBreakthrough, HeroChangeBg, HeroChangeBg2]);
    }

    public override void DidEnter(State? previous) { }

    public override void WillExit(State? next, bool disposed) { }
}
