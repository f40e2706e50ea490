namespace Game.Meta;

/// <summary>The numbers of a book, a tech or an ability: its values by level, and what other skills add to them.</summary>
public abstract class GrowthData<C> : UnitSimpleData<C>
{
    /// <summary>Additions by the key of the number, then by who adds.</summary>
    public Dictionary<string, MultiplyObjectByDouble> valueAdditions { get; } = [];

    public float probability => (float)getValue(UnitValueType.Probability);
    public int count => (int)getValue(UnitValueType.Count);
    public double rate => getValue(UnitValueType.Rate);
    public float time => (float)getValue(UnitValueType.Time);
    public double mul => getValue(UnitValueType.Mul);
    public double attackRate => getValue(UnitValueType.AttackRate);

    public float nextProbability => (float)getNextValue(UnitValueType.Probability);
    public int nextCount => (int)getNextValue(UnitValueType.Count);
    public double nextRate => getNextValue(UnitValueType.Rate);
    public float nextTime => (float)getNextValue(UnitValueType.Time);
    public double nextMul => getNextValue(UnitValueType.Mul);
    public double nextAttackRate => getNextValue(UnitValueType.AttackRate);

    public float finalProbability => (float)getFinalValue(UnitValueType.Probability);
    public int finalCount => (int)getFinalValue(UnitValueType.Count);
    public double finalRate => getFinalValue(UnitValueType.Rate);
    public float finalTime => (float)getFinalValue(UnitValueType.Time);
    public double finalMul => getFinalValue(UnitValueType.Mul);
    public double finalAttackRate => getFinalValue(UnitValueType.AttackRate);

    protected abstract UnitValueData Effect { get; }

    /// <param name="key">A <see cref="UnitValueType"/> such as "count".</param>
    public double getValue(string key) => Effect.getEffect(key) + AddedTo(key);

    public double getNextValue(string key) => Effect.getNextEffect(key) + AddedTo(key);

    /// <summary>The value that battles use.</summary>
    public virtual double getFinalValue(string key) => getValue(key);

    /// <summary>What the next level adds.</summary>
    public double getOffsetValue(string key) => getNextValue(key) - getValue(key);

    /// <param name="tag">The number, such as "count".</param>
    /// <param name="key">Who adds. A new value replaces the earlier one of the same key.</param>
    public void setValueAddition(string tag, string key, double value)
    {
        if (!valueAdditions.TryGetValue(tag, out var shares))
            valueAdditions[tag] = shares = new MultiplyObjectByDouble(0, UnitCalculate.Add);
        shares.set(key, value);
        TellAddition(tag);
    }

    public void removeValueAddition(string tag, string key)
    {
        if (!valueAdditions.TryGetValue(tag, out var shares))
            return;

        shares.remove(key);
        TellAddition(tag);
    }

    protected double AddedTo(string key) => valueAdditions.GetValueOrDefault(key)?.result ?? 0;

    protected virtual void TellAddition(string tag) { }
}
