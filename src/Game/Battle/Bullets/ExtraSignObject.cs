namespace Game.Battle;

/// <summary>A chance that a hit leaves more signs.</summary>
public sealed record ExtraSignObject(float rate, int count);
