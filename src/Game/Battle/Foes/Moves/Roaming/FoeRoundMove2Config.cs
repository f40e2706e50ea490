namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRoundMove2"/>.</summary>
public sealed class FoeRoundMove2Config : FoeRoundMoveConfig;
