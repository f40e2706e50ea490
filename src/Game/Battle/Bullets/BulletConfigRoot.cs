using Google.Protobuf.Collections;

namespace Game.Battle;

partial class BulletConfigRoot : ISimpleProtobufConfigRoot<BulletConfig>
{
    public MapField<int, BulletConfig> configs => Config;

    public BulletConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>Links the bullets to their paths and to each other, once after reading.</summary>
    public void reload()
    {
        foreach (var bullet in Config.Values)
            bullet.reload(this);
    }
}
