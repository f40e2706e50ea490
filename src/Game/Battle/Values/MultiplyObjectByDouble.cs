namespace Game.Battle;

/// <inheritdoc/>
public sealed class MultiplyObjectByDouble(double baseValue, UnitCalculate calculate) : MultiplyObject<double>(baseValue, calculate)
{
    public float floatResult => (float)result;

    protected override double Combine(double value, double share) =>
        calculate == UnitCalculate.MinusMul ? 1 - (1 - share) * (1 - value) : base.Combine(value, share);
}
