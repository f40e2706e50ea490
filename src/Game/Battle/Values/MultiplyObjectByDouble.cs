/*
 * Adds MinusMul to the rules by which keyed shares are folded one by one into a result.
 */
namespace Game.Battle;

/// <inheritdoc/>
public sealed partial class MultiplyObjectByDouble(double baseValue, UnitCalculate calculate) : MultiplyObject<double>(baseValue, calculate)
{
    /// <summary>
    /// Shares 0.2 and 0.5 on base 0 give 1 - 0.8 * 0.5 = 0.6, in either order.
    /// </summary>
    protected override double Combine(double value, double share) =>
        calculate == UnitCalculate.MinusMul ? 1 - (1 - share) * (1 - value) : base.Combine(value, share);
}
