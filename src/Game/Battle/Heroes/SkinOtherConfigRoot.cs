/*
 * Roots the table of SkinOtherConfig rows, with all behaviour inherited.
 */
using Game.Data;

namespace Game.Battle.Heroes;

public sealed class SkinOtherConfigRoot : SimpleConfigRoot<SkinOtherConfig>;
