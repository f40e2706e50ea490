using Game.Core;

namespace Game.Battle.Foes;

/// <summary>Rests with a group.</summary>
public sealed class FoeGroupDullConfig : FoeDullConfig;
