using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class RaceHDConfigRoot : ISimpleProtobufConfigRoot<RaceHDConfig>
{
    public MapField<int, RaceHDConfig> configs => Config;

    public RaceHDConfig? getConfig(int id) => Config.GetValueOrDefault(id);
}
