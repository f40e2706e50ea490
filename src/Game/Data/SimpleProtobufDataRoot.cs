using Google.Protobuf;

namespace Game.Data;

/// <summary>The player data of a module whose configuration is a message.</summary>
public class SimpleProtobufDataRoot<A, B, C> : UnitDataRoot<A, B, C>
    where B : UnitSimpleData<A>, new()
    where C : IMessage, ISimpleProtobufConfigRoot<A>
{
    private protected override IReadOnlyDictionary<int, A> Entries => config.configs;
}
