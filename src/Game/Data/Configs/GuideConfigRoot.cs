/*
 * Exposes Config through the shared interface; getConfig gives null for an unknown id.
 */
using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class GuideConfigRoot : ISimpleProtobufConfigRoot<GuideConfig>
{
    public MapField<int, GuideConfig> configs => Config;

    public GuideConfig? getConfig(int id) => Config.GetValueOrDefault(id);
}
