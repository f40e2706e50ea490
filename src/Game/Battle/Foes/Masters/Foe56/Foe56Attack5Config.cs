/*
 * Adds nothing to the settings of the marked ways attack.
 */
namespace Game.Battle;

public sealed class Foe56Attack5Config : MarkedWaysConfig;
