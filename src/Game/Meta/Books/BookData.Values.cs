namespace Game.Meta;

/// <summary>The numbers of a book: what its level gives, plus what techs add during a run. Skills read the final ones.</summary>
public partial class BookData
{
    /// <summary>An addition to the value of this key changed.</summary>
    public event Action<BookData, string>? propertyChangeEvent;

    public Dictionary<string, MultiplyObjectByDouble> valueAdditions { get; } = [];

    /// <summary>In a run that is played with techs, the level counts for nothing. Not saved.</summary>
    public bool isTrial { get; set; }

    public float probability => (float)getValue(UnitValueType.Probability);

    public int count => (int)getValue(UnitValueType.Count);

    public double rate => getValue(UnitValueType.Rate);

    public float time => (float)getValue(UnitValueType.Time);

    public double mul => getValue(UnitValueType.Mul);

    public double attackRate => getValue(UnitValueType.AttackRate);

    public float finalProbability => (float)getFinalValue(UnitValueType.Probability);

    public int finalCount => (int)getFinalValue(UnitValueType.Count);

    public double finalRate => getFinalValue(UnitValueType.Rate);

    public float finalTime => (float)getFinalValue(UnitValueType.Time);

    public double finalMul => getFinalValue(UnitValueType.Mul);

    public double finalAttackRate => getFinalValue(UnitValueType.AttackRate);

    public double getValue(string key) => upgradeData.Effect.getEffect(key) + Addition(key);

    public double getNextValue(string key) => upgradeData.Effect.getNextEffect(key) + Addition(key);

    public double getOffsetValue(string key) => getNextValue(key) - getValue(key);

    public double getFinalValue(string key) => isTrial ? Addition(key) : getValue(key);

    /// <param name="tag">The value, such as "count".</param>
    /// <param name="key">Who adds; it replaces what he added before.</param>
    public void setValueAddition(string tag, string key, double value)
    {
        if (!valueAdditions.TryGetValue(tag, out var sum))
            valueAdditions[tag] = sum = new MultiplyObjectByDouble(0, UnitCalculate.Add);
        sum.set(key, value);
        TellAddition(tag);
    }

    public void removeValueAddition(string tag, string key)
    {
        if (!valueAdditions.TryGetValue(tag, out var sum))
            return;

        sum.remove(key);
        TellAddition(tag);
    }

    private double Addition(string key) => valueAdditions.GetValueOrDefault(key)?.result ?? 0;

    private void TellAddition(string tag)
    {
        propertyChangeEvent?.Invoke(this, tag);
        updateUIEvent?.Invoke(this);
    }
}
