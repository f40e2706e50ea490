namespace Game.Battle;

/// <summary>Zigzags across the field, and only shoots.</summary>
public sealed class FoeRoundMove2Config : FoeRoundMoveConfig;
