using Game.Data;

namespace Game.Meta.Unlocks;

public sealed class UnlockSystemConfigRoot : SimpleConfigRoot<UnlockSystemConfig>;
