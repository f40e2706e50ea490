/*
 * Exposes Items under the name that the shared interface expects, without copying entries.
 */
using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class JXHLConfigRoot : ISimpleProtobufConfigRoot<JXHLItemConfig>
{
    public MapField<int, JXHLItemConfig> configs => Items;

    // TODO: live events
    public void reload() { }
}
