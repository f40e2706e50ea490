namespace Game.Battle;

partial class UnitPropertyObject
{
    /// <summary>The result without the independent rates.</summary>
    public double maxResult => maxValue.result;

    /// <summary>Sets a part that the rates of the base do not affect.</summary>
    public void setMax(string key, double value, bool byAdd = false) => maxValue.set(key, value, byAdd);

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
