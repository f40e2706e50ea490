using Game.Data;

namespace Game.Battle.Foes;

// TODO: foes - configuration
public sealed class FoePropertyConfigRoot : SimpleConfigRoot<FoePropertyConfig>;
