namespace Game.Battle;

/// <summary>An amount with a maximum, such as health. When the maximum grows, the amount grows by as much.</summary>
public sealed partial class UnitAttrObject
{
    /// <summary>The maximum after the last change.</summary>
    private double baseMax;

    public Action? changeEvent { get; set; }

    public Action? zeroEvent { get; set; }

    public double curr { get; private set; }

    public UnitPropertyObject maxObj { get; private set; } = new();

    public double max => maxObj.result;

    public double floatProgress => curr / max;

    public bool active => !Mathd.isZero(curr);

    /// <param name="currCount">The amount at the start; below 0 for the maximum.</param>
    public void start(
        double count,
        double rate = 1,
        double currCount = -1,
        UnitCalculate cal = UnitCalculate.Add,
        double ratebv = 1,
        UnitCalculate ratecal = UnitCalculate.Add)
    {
        baseMax = count * rate;
        maxObj = new UnitPropertyObject(baseMax, cal, ratebv, ratecal);
        curr = currCount >= 0 ? currCount : max;
    }

    public void change(double count)
    {
        curr = Math.Min(Math.Max(curr + count, 0), max);
        changeEvent.Tell();
        if (Mathd.isZero(curr))
            zeroEvent.Tell();
    }

    /// <summary>Sets the amount to this share of the maximum.</summary>
    public void reset(double rate = 1)
    {
        curr = max * rate;
        changeEvent.Tell();
    }

    public void changeBaseValue(double count, float rate = 1)
    {
        var value = count * rate;
        maxObj.setBaseValue(value);
        Gain(value - baseMax);
        baseMax = value;
    }

    public void changeMaxByBaseValue(string key, double count, bool byAdd = false)
    {
        var before = max;
        maxObj.setBase(key, count, byAdd);
        FollowMax(before);
    }

    public void changeMaxByBaseRate(string key, double count, bool byAdd = false, bool byExtraRate = false)
    {
        var before = max;
        maxObj.setBaseRate(key, count, byAdd, byExtraRate);
        FollowMax(before);
    }

    public void changeMaxByIndependentRate(string key, double count)
    {
        var before = max;
        maxObj.setRate(key, count);
        FollowMax(before);
    }

    private void FollowMax(double before)
    {
        baseMax = max;
        Gain(max - before);
    }

    /// <summary>Applies a change of the maximum. An amount of 0 stays 0, and the amount never exceeds the maximum.</summary>
    private void Gain(double growth) => change(curr != 0 ? Math.Max(growth, 0) : 0);
}
