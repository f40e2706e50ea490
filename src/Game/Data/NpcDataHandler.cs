/*
 * Loads "npc.json" into a new FoeConfigRoot through SimpleConfigHandler, which builds the file
 * name from module.
 */
using Game.Battle.Foes;

namespace Game.Data;

// TODO: foes - configuration
public sealed class NpcDataHandler : SimpleConfigHandler<FoeConfigRoot, NpcDataHandler>
{
    public override string module => "npc";
}
