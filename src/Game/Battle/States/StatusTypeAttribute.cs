using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>
/// The type of <c>baseStatus</c> in the state and all that derive from it, and of the keys in its dictionaries of actions; <see cref="UnitBaseState"/>
/// has numbers there. The class must be partial, because these members are generated.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StatusTypeAttribute<T> : Attribute where T : struct, Enum;

/// <summary>The actions of a state by its phases.</summary>
public sealed class PhaseActions<TPhase, TAction>(Dictionary<int, TAction> actions) where TPhase : struct, Enum where TAction : Delegate
{
    public TAction this[TPhase phase]
    {
        get => actions[Unsafe.BitCast<TPhase, int>(phase)];
        set => actions[Unsafe.BitCast<TPhase, int>(phase)] = value;
    }
}

/// <summary>The actions for leaving a phase, which get the next one.</summary>
public sealed class PhaseLeaveActions<TPhase>(Dictionary<int, Action<int>> actions) where TPhase : struct, Enum
{
    public Action<TPhase> this[TPhase phase]
    {
        set => actions[Unsafe.BitCast<TPhase, int>(phase)] = next => value(Unsafe.BitCast<int, TPhase>(next));
    }
}
