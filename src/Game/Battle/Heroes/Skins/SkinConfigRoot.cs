using Google.Protobuf.Collections;

namespace Game.Battle;

partial class SkinConfigRoot : ISimpleProtobufConfigRoot<SkinConfig>
{
    public MapField<int, SkinConfig> configs => Config;

    /// <summary>The classes of the bullets that strikes fire, without duplicates.</summary>
    public List<UnitStackConfig> stackConfigs { get; } = [];

    public SkinConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>Links the rows, once after reading.</summary>
    public void reload()
    {
        foreach (var skin in Config.Values)
            skin.reload();
        stackConfigs.Clear();
        stackConfigs.AddRange(Config.Values.Select(static skin => skin.bullet).OfType<BulletConfig>()
            .Select(static bullet => new UnitStackConfig(bullet.className, bullet.Character)).Distinct());
    }
}
