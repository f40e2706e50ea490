namespace Game.Battle;

/// <summary>A further chance to leave marks.</summary>
public sealed record ExtraSignObject(float rate, int count);
