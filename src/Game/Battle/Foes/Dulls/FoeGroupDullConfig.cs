namespace Game.Battle;

/// <summary>Rests with a group.</summary>
public sealed class FoeGroupDullConfig : FoeDullConfig;
