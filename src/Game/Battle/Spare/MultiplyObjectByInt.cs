namespace Game.Battle;

/// <inheritdoc/>
public sealed class MultiplyObjectByInt(int baseValue, int calculate) : MultiplyObject<int>(baseValue, calculate);
