namespace Game.Battle;

/// <inheritdoc/>
public sealed class MultiplyObjectByFloat(float baseValue, UnitCalculate calculate) : MultiplyObject<float>(baseValue, calculate);
