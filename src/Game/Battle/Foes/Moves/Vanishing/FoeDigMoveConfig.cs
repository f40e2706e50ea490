namespace Game.Battle;

/// <summary>Comes below the ground.</summary>
public class FoeDigMoveConfig : FoeMoveConfig;
