namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupDull"/>.</summary>
public sealed class FoeGroupDullConfig : FoeDullConfig;
