using Google.Protobuf.Collections;

namespace Game.Store;

partial class RedeemConfigRoot : ISimpleProtobufConfigRoot<RedeemConfig>
{
    public MapField<int, RedeemConfig> configs => Config;

    public RedeemConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>Sets the ids from the keys, even if an entry has a field for it.</summary>
    public void reload()
    {
        foreach (var (id, redeem) in Config)
            redeem.Id = id;
    }
}
