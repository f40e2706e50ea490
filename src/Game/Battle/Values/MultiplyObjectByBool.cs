namespace Game.Battle;

/// <summary>
/// A flag to which many callers contribute, each under its own key. It is true if any of them wants it, or only if all do.
/// </summary>
public sealed class MultiplyObjectByBool
{
    public MultiplyObjectByBool(bool baseValue, UnitCalculate calculate)
    {
        this.baseValue = baseValue;
        this.calculate = calculate;
        reset();
    }

    /// <summary>Raised when <see cref="set"/> has changed the <see cref="result"/>.</summary>
    public event Action? valueChangeEvent;

    /// <summary>The contributions by key. After a direct change, call <see cref="reset"/>.</summary>
    public Dictionary<string, bool> ps { get; set; } = [];

    public bool result { get; private set; }

    public bool baseValue { get; }

    /// <summary><see cref="UnitCalculate.Or"/> or <see cref="UnitCalculate.And"/>.</summary>
    public UnitCalculate calculate { get; }

    public void reset()
    {
        result = baseValue;
        foreach (var flag in ps.Values)
        {
            result = calculate switch
            {
                UnitCalculate.Or => result || flag,
                UnitCalculate.And => result && flag,
                _ => result,
            };
        }
    }

    /// <summary>
    /// Sets a contribution. A false value under a new key is ignored: to count among all, a key must first set true.
    /// </summary>
    public void set(string key, bool value)
    {
        if (value == ps.GetValueOrDefault(key))
            return;

        ps[key] = value;
        var before = result;
        if (value != before)
            reset();
        if (result != before)
            valueChangeEvent?.Invoke();
    }
}
