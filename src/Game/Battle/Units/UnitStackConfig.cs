namespace Game.Battle;

/// <summary>Which units may take each other's place when they are used again.</summary>
/// <param name="className">Their class.</param>
/// <param name="character">Their looks; none where all look alike.</param>
public sealed record UnitStackConfig(string className, string? character);
