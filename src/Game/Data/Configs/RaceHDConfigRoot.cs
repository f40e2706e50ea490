using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class RaceHDConfigRoot : ISimpleProtobufConfigRoot<RaceHDConfig>
{
    public MapField<int, RaceHDConfig> configs => Config;

    public RaceHDConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>The key is the id, whatever the entry itself says.</summary>
    public void reload()
    {
        foreach (var (id, entry) in configs)
            entry.Id = id;
    }
}
