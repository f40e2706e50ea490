namespace Game.Battle;

/// <summary>
/// A number that many have a share in. Each sets its own under a key of its own, and takes it away again without knowing the others.
/// </summary>
public abstract class MultiplyObject<T> where T : struct, INumber<T>
{
    protected MultiplyObject(T baseValue, int calculate)
    {
        this.baseValue = baseValue;
        this.calculate = calculate;
        reset();
    }

    /// <summary>The shares by their keys. After a change made here, call <see cref="reset"/>.</summary>
    public Dictionary<string, T> ps { get; } = [];

    public T result { get; private set; }

    public T baseValue { get; private set; }

    /// <summary>One of <see cref="UnitCalculate"/>. With a rule that is none for numbers, the result is always the base value.</summary>
    public int calculate { get; }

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

    /// <param name="byAdd">Adds to the key's share instead of replacing it, whatever the rule is.</param>
    public void set(string key, T value, bool byAdd = false)
    {
        ps[key] = byAdd ? get(key) + value : value;
        reset();
    }

    /// <summary>The key's share; 0 for one that has none.</summary>
    public T get(string key) => ps.GetValueOrDefault(key);

    public void remove(string key)
    {
        ps.Remove(key);
        reset();
    }

    public void clear()
    {
        ps.Clear();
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
