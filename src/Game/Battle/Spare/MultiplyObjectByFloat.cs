namespace Game.Battle;

/// <inheritdoc/>
public sealed class MultiplyObjectByFloat(float baseValue, int calculate) : MultiplyObject<float>(baseValue, calculate);
