namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDigMove"/>.</summary>
public class FoeDigMoveConfig : FoeMoveConfig;
