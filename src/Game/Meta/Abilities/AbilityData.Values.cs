namespace Game.Meta;

/// <summary>Its numbers: those of its level, and what others add to them.</summary>
public sealed partial class AbilityData
{
    /// <summary>Gets the key of the number to which somebody adds something else now.</summary>
    public event Action<AbilityData, string>? propertyChangeEvent;

    public Dictionary<string, MultiplyObjectByDouble> valueAdditions { get; private set; } = null!;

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

    /// <param name="key">One of <see cref="AbilityUpgradeValueConfig.effectKeys"/>.</param>
    public double getValue(string key) => upgradeData.effectData!.getEffect(key) + AddedTo(key);

    public double getNextValue(string key) => upgradeData.effectData!.getNextEffect(key) + AddedTo(key);

    /// <summary>What counts in battle.</summary>
    public double getFinalValue(string key) => getValue(key);

    /// <summary>What the next level adds.</summary>
    public double getOffsetValue(string key) => getNextValue(key) - getValue(key);

    /// <summary>At the first level all of it is new.</summary>
    public double getUnlockOffsetValue(string key) => level == upgradeData.effectConfig.level ? getValue(key) : getOffsetValue(key);

    /// <param name="tag">The number.</param>
    /// <param name="key">Whose share it is.</param>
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

    private double AddedTo(string key) => valueAdditions.GetValueOrDefault(key)?.result ?? 0;

    private void TellAddition(string tag)
    {
        propertyChangeEvent?.Invoke(this, tag);
        updateUIEvent?.Invoke(this);
    }
}
