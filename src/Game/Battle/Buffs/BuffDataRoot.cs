/*
 * Binds SimpleDataRoot to the buff's row, data and config root types.
 */
namespace Game.Battle;

public sealed class BuffDataRoot : SimpleDataRoot<BuffConfig, BuffData, BuffConfigRoot>;
