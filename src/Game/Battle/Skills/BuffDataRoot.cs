/*
 * Binds the generic data root to the buff types, adding no members.
 */
using Game.Data;

namespace Game.Battle.Skills;

public sealed class BuffDataRoot : SimpleDataRoot<BuffConfig, BuffData, BuffConfigRoot>;
