using Google.Protobuf.Collections;

namespace Game.Battle;

partial class SkinConfigRoot : ISimpleProtobufConfigRoot<SkinConfig>
{
    public MapField<int, SkinConfig> configs => Config;

    public SkinConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>Links the rows, once after reading.</summary>
    public void reload()
    {
        foreach (var skin in Config.Values)
            skin.reload();
    }
}
