using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class YLXXConfigRoot : ISimpleProtobufConfigRoot<YLXXConfig>
{
    public MapField<int, YLXXConfig> configs => Configs;

    /// <summary>The key is the id, whatever the entry itself says.</summary>
    public void reload()
    {
        foreach (var (id, entry) in configs)
            entry.Id = id;
    }
}
