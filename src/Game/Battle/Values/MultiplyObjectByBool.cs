namespace Game.Battle;

/// <summary>
/// A flag that many have a say in, each under a key of its own: up when any of them wants it, or only when all do.
/// </summary>
public sealed class MultiplyObjectByBool
{
    public MultiplyObjectByBool(bool baseValue, int calculate)
    {
        this.baseValue = baseValue;
        this.calculate = calculate;
        reset();
    }

    /// <summary>Tells every change of the <see cref="result"/> that <see cref="set"/> makes.</summary>
    public event Action? valueChangeEvent;

    /// <summary>After a change made here, call <see cref="reset"/>.</summary>
    public Dictionary<string, bool> ps { get; set; } = [];

    public bool result { get; private set; }

    public bool baseValue { get; }

    /// <summary><see cref="UnitCalculate.Or"/> or <see cref="UnitCalculate.And"/>.</summary>
    public int calculate { get; }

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

    /// <summary>Takes no notice of false under a new key: to have a say among all, a key says true first.</summary>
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
