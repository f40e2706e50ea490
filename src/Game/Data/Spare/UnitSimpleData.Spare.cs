/*
 * Lets protobuf maps serve as the configuration of child data by passing them to the general
 * loaders.
 */
using Google.Protobuf.Collections;
using Google.Protobuf;

namespace Game.Data;

partial class UnitSimpleData<C>
{
    protected void loadUserDataByProtobufByDict<A, B>(
        Dictionary<string, object?>? parameters, string key, Dictionary<int, B> cds, MapField<int, A>? ccs)
        where B : UnitSimpleData<A>, new() => loadUserDataByDict(parameters, key, cds, ccs);

    /// <summary>
    /// Goes to the list loader; the variant with ByDict in its name goes to the dictionary loader.
    /// </summary>
    protected void loadUserDataByProtobuf<A, B>(
        Dictionary<string, object?>? parameters, string key, Dictionary<int, B> cds, MapField<int, A>? ccs)
        where B : UnitSimpleData<A>, new() => loadUserDataByList(parameters, key, cds, ccs);

    /// <summary>
    /// Does nothing unless a subclass overrides it.
    /// </summary>
    protected virtual void reloadDataByModel(IMessage message) { }
}
