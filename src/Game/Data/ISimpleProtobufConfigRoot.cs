using Google.Protobuf.Collections;

namespace Game.Data;

/// <summary>A configuration message whose entries are found by id.</summary>
public interface ISimpleProtobufConfigRoot<A>
{
    MapField<int, A> configs { get; }
}
