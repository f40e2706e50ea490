using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class XTJTrialConfigRoot : ISimpleProtobufConfigRoot<XTJTrialConfig>
{
    public MapField<int, XTJTrialConfig> configs => Configs;

    /// <summary>The key is the id, whatever the entry itself says.</summary>
    public void reload()
    {
        foreach (var (id, entry) in configs)
            entry.Id = id;
    }
}
