using Game.Core;

namespace Game.Battle.Foes;

/// <summary>Comes below the ground.</summary>
public class FoeDigMoveConfig : FoeMoveConfig;
