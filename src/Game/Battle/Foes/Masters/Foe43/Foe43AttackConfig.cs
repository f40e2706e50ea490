/*
 * Adds nothing to RisingBlotsConfig but a type of its own.
 */
namespace Game.Battle;

public sealed class Foe43AttackConfig : RisingBlotsConfig;
