namespace Game.Battle;

/// <summary>
/// A number to which many callers contribute. Each sets its contribution under its own key, and removes it without knowing the
/// others.
/// </summary>
public abstract partial class MultiplyObject<T> where T : struct, INumber<T>
{
    protected MultiplyObject(T baseValue, UnitCalculate calculate)
    {
        this.baseValue = baseValue;
        this.calculate = calculate;
        reset();
    }

    /// <summary>The contributions by key. After a direct change, call <see cref="reset"/>.</summary>
    public Dictionary<string, T> ps { get; } = [];

    public T result { get; private set; }

    public T baseValue { get; private set; }

    /// <summary>With a rule that is not for numbers, the result is always the base value.</summary>
    public UnitCalculate calculate { get; }

    public void reset()
    {
        result = baseValue;
        foreach (var share in ps.Values)
            result = Combine(result, share);
    }

    public void setBaseValue(T baseValue)
    {
        this.baseValue = baseValue;
        reset();
    }

    /// <param name="byAdd">Adds to the key's contribution instead of replacing it, whatever the rule is.</param>
    public void set(string key, T value, bool byAdd = false)
    {
        ps[key] = byAdd ? get(key) + value : value;
        reset();
    }

    /// <summary>The key's contribution; 0 if it has none.</summary>
    public T get(string key) => ps.GetValueOrDefault(key);

    public void remove(string key)
    {
        ps.Remove(key);
        reset();
    }

    protected virtual T Combine(T value, T share) => calculate switch
    {
        UnitCalculate.Add => share + value,
        UnitCalculate.Mul => share * value,
        UnitCalculate.Max => T.Max(value, share),
        _ => value,
    };
}
