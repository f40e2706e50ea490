namespace Game.Battle;

/// <summary>Defines which units share a stack.</summary>
/// <param name="className">The units' class name.</param>
/// <param name="character">The units' character; null if all have the same appearance.</param>
public sealed record UnitStackConfig(string className, string? character);
