namespace Game.Battle;

/// <summary>
/// A number of a unit, such as its strength, that equipment, skills and growth each have a share in, under keys of their own:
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

    /// <param name="bv">The base that no key has given.</param>
    /// <param name="cal">How the parts of the base come together, one of <see cref="UnitCalculate"/>.</param>
    /// <param name="ratebv">The same for the rate of the base.</param>
    public UnitPropertyObject(
        double bv = 0, int cal = UnitCalculate.Add, double ratebv = 1, int ratecal = UnitCalculate.Add)
    {
        baseValue = new MultiplyObjectByDouble(bv, cal);
        baseRateValue = new MultiplyObjectByDouble(ratebv, ratecal);
        setBaseMax();
    }

    public double result => maxValue.result * rateValue.result;

    /// <summary>The base with both its rates.</summary>
    public double baseValueResult => baseValue.result * baseRateValue.result * extraRateValue.result;

    public double baseResult => baseValue.result;

    public double baseRateResult => baseRateValue.result;

    public double extraRateResult => extraRateValue.result;

    /// <summary>Everything but the independent rates.</summary>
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

    /// <param name="byExtraRate">Rates of one kind add up; the two kinds multiply each other.</param>
    public void setBaseRate(string key, double value, bool byAdd = false, bool byExtraRate = false)
    {
        (byExtraRate ? extraRateValue : baseRateValue).set(key, value, byAdd);
        setBaseMax();
    }

    /// <summary>Multiplies the whole, independently of all other rates.</summary>
    public void setRate(string key, double value) => rateValue.set(key, value);

    /// <summary>A part that the rates of the base leave alone.</summary>
    public void setMax(string key, double value, bool byAdd = false) => maxValue.set(key, value, byAdd);

    public void setBaseMax() => maxValue.set(Base, baseValueResult);

    public double getBase(string key) => baseValue.get(key);

    public double getBaseRate(string key) => baseRateValue.get(key);

    public double getExtraRate(string key) => extraRateValue.get(key);

    public double getMax(string key) => maxValue.get(key);

    /// <summary>Takes away all shares but the independent rates. The base counts again from the next change on.</summary>
    public void clear()
    {
        baseValue.clear();
        baseRateValue.clear();
        extraRateValue.clear();
        maxValue.clear();
    }
}
