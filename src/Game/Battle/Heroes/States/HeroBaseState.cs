namespace Game.Battle;

/// <summary>The base of the hero's states. He can leave each of them for a change of place.</summary>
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
