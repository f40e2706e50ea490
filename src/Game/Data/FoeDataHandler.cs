/*
 * Ties FoeConfigRoot to a handler under the module name "foe".
 */
using Game.Battle.Foes;

namespace Game.Data;

// TODO: foes - configuration
public sealed class FoeDataHandler : SimpleConfigHandler<FoeConfigRoot, FoeDataHandler>
{
    public override string module => "foe";
}
