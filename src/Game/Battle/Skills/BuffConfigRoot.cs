/*
 * Binds the generic configuration root to BuffConfig, adding no members.
 */
using Game.Data;

namespace Game.Battle.Skills;

public sealed class BuffConfigRoot : SimpleConfigRoot<BuffConfig>;
