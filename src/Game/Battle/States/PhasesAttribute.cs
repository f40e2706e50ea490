using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>
/// The phases of the state and of all that derive from it: <c>baseStatus</c> and the dictionaries of actions then have this type. The class must be
/// partial, because they are generated.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PhasesAttribute<T> : Attribute where T : struct, Enum;

/// <summary>The actions of a state by its phases.</summary>
public sealed class PhaseActions<TPhase, TAction>(Dictionary<int, TAction> actions) where TPhase : struct, Enum where TAction : Delegate
{
    public TAction this[TPhase phase]
    {
        get => actions[Unsafe.BitCast<TPhase, int>(phase)];
        set => actions[Unsafe.BitCast<TPhase, int>(phase)] = value;
    }
}
