/*
 * Exposes the Configs map under the shared interface's lower-case name.
 */
using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class XMWCConfigRoot : ISimpleProtobufConfigRoot<XMWCConfig>
{
    public MapField<int, XMWCConfig> configs => Configs;
}
