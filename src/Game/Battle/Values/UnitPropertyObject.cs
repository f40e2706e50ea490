namespace Game.Battle;

/// <summary>
/// A value of a unit, such as its attack, to which equipment, skills and growth contribute under their own keys:
/// (base x both rates of the base + further parts) x all independent rates.
/// </summary>
public sealed partial class UnitPropertyObject
{
    private const string Base = "base";

    private readonly MultiplyObjectByDouble extraRateValue = new(1, UnitCalculate.Add);
    private readonly MultiplyObjectByDouble maxValue = new(0, UnitCalculate.Add);
    private readonly MultiplyObjectByDouble rateValue = new(1, UnitCalculate.Mul);
    private readonly MultiplyObjectByDouble baseValue;
    private readonly MultiplyObjectByDouble baseRateValue;

    /// <param name="bv">The base without any contribution.</param>
    /// <param name="cal">How contributions to the base are combined.</param>
    /// <param name="ratebv">The rate of the base without any contribution.</param>
    public UnitPropertyObject(
        double bv = 0, UnitCalculate cal = UnitCalculate.Add, double ratebv = 1, UnitCalculate ratecal = UnitCalculate.Add)
    {
        baseValue = new MultiplyObjectByDouble(bv, cal);
        baseRateValue = new MultiplyObjectByDouble(ratebv, ratecal);
        setBaseMax();
    }

    public double result => maxValue.result * rateValue.result;

    /// <summary>The base times both its rates.</summary>
    public double baseValueResult => baseValue.result * baseRateValue.result * extraRateValue.result;

    public double baseResult => baseValue.result;

    public double baseRateResult => baseRateValue.result;

    public double extraRateResult => extraRateValue.result;

    public void setBaseValue(double baseValue = 1)
    {
        this.baseValue.setBaseValue(baseValue);
        setBaseMax();
    }

    public void setBase(string key, double value, bool byAdd = false)
    {
        baseValue.set(key, value, byAdd);
        setBaseMax();
    }

    /// <param name="byExtraRate">The kind of rate. Rates of the same kind are added; the two kinds are multiplied.</param>
    public void setBaseRate(string key, double value, bool byAdd = false, bool byExtraRate = false)
    {
        (byExtraRate ? extraRateValue : baseRateValue).set(key, value, byAdd);
        setBaseMax();
    }

    /// <summary>Sets an independent rate, which multiplies the whole value.</summary>
    public void setRate(string key, double value) => rateValue.set(key, value);

    public void setBaseMax() => maxValue.set(Base, baseValueResult);
}
