/*
 * Leaves the whole attack to the bursting rows base class.
 */
namespace Game.Battle;

public sealed class Foe66Attack4 : BurstingRowsAttack;
