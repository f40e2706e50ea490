/*
 * Runs the base class's bolt series without changing anything in it.
 */
namespace Game.Battle;

public sealed class Foe56Attack2 : BoltSeriesAttack;
