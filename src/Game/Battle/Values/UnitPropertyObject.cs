namespace Game.Battle;

/// <summary>
/// A value of a unit, such as its attack, to which equipment, skills and growth contribute under their own keys:
/// (base x both rates of the base + further parts) x all independent rates.
/// </summary>
public sealed class UnitPropertyObject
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

    /// <summary>The result without the independent rates.</summary>
    public double maxResult => maxValue.result;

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

    /// <summary>Sets a part that the rates of the base do not affect.</summary>
    public void setMax(string key, double value, bool byAdd = false) => maxValue.set(key, value, byAdd);

    public void setBaseMax() => maxValue.set(Base, baseValueResult);

    public double getBase(string key) => baseValue.get(key);

    public double getBaseRate(string key) => baseRateValue.get(key);

    public double getExtraRate(string key) => extraRateValue.get(key);

    public double getMax(string key) => maxValue.get(key);

    /// <summary>Removes all contributions but the independent rates. The base counts again from the next change on.</summary>
    public void clear()
    {
        baseValue.clear();
        baseRateValue.clear();
        extraRateValue.clear();
        maxValue.clear();
    }
}
