using Game.Data;

namespace Game.Meta.Rewards;

public sealed class ResourceConfigRoot : SimpleConfigRoot<ResourceConfig>;
