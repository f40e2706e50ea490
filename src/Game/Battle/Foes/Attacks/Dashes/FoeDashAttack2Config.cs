namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDashAttack2"/>.</summary>
public sealed class FoeDashAttack2Config : FoeBaseDashChainConfig;
