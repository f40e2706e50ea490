using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class YLXXConfigRoot : ISimpleProtobufConfigRoot<YLXXConfig>
{
    public MapField<int, YLXXConfig> configs => Configs;
}
