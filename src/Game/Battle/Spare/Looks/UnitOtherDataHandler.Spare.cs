/*
 * Finds an NPC's other configuration by id, with null as the fallback.
 */
namespace Game.Battle;

partial class UnitOtherDataHandler
{
    public UnitOtherConfig? getNpcOtherConfig(int id) => configRoot.Npc.objectValue(id, null);
}
