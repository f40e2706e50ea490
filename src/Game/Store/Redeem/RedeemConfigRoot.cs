using Google.Protobuf.Collections;

namespace Game.Store;

partial class RedeemConfigRoot : ISimpleProtobufConfigRoot<RedeemConfig>
{
    public MapField<int, RedeemConfig> configs => Config;

    public RedeemConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>The key is the id, whatever the entry itself says.</summary>
    public void reload()
    {
        foreach (var (id, redeem) in Config)
            redeem.Id = id;
    }
}
