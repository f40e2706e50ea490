using Google.Protobuf.Collections;

namespace Game.Guide;

partial class GuideConfigRoot : ISimpleProtobufConfigRoot<GuideConfig>
{
    public MapField<int, GuideConfig> configs => Config;

    public GuideConfig? getConfig(int id) => Config.GetValueOrDefault(id);
}
