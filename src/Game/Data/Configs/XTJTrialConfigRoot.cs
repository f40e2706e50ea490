using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class XTJTrialConfigRoot : ISimpleProtobufConfigRoot<XTJTrialConfig>
{
    public MapField<int, XTJTrialConfig> configs => Configs;
}
