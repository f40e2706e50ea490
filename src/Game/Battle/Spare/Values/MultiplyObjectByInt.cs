namespace Game.Battle;

/// <inheritdoc/>
public sealed class MultiplyObjectByInt(int baseValue, UnitCalculate calculate) : MultiplyObject<int>(baseValue, calculate);
