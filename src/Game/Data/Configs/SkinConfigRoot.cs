/*
 * Exposes Config through the shared interface, and looks up skins by map key, with null for an
 * unknown id.
 */
using Google.Protobuf.Collections;

namespace Game.Data.Configs;

partial class SkinConfigRoot : ISimpleProtobufConfigRoot<SkinConfig>
{
    public MapField<int, SkinConfig> configs => Config;

    public SkinConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    // TODO: hero - what he wears
    public void reload() { }
}
