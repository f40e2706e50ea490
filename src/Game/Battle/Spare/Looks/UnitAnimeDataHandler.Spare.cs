/*
 * Finds an NPC's animation configuration by id, with null as the fallback.
 */
namespace Game.Battle;

partial class UnitAnimeDataHandler
{
    public UnitAnimeConfig? getNpcAnimeConfig(int id) => configRoot.Npc.objectValue(id, null);
}
