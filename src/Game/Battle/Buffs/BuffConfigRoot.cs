/*
 * Binds SimpleConfigRoot to BuffConfig as its row type and adds no behaviour.
 */
namespace Game.Battle;

public sealed class BuffConfigRoot : SimpleConfigRoot<BuffConfig>;
