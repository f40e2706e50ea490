namespace Game.Battle;

/// <summary>
/// The properties of something other than a unit: of a whole battle, or of the player outside of battles. Many contribute to each,
/// under a key of their own.
/// </summary>
public sealed class PropertyTable
{
    private readonly Dictionary<string, MultiplyObjectByDouble> properties = [];

    /// <summary>Starts anew, without any contribution.</summary>
    /// <param name="isIncluded">Chooses the rows; all others keep their base value.</param>
    public void Start(Func<BattlePropertyConfig, bool> isIncluded)
    {
        properties.Clear();
        foreach (var config in BattlePropertyDataHandler.Instance.configRoot.cons.Values.Where(isIncluded))
            properties[config.key] = new MultiplyObjectByDouble(config.baseValue, config.calculate);
    }

    public void Clear() => properties.Clear();

    /// <param name="name">One of the names in <see cref="BattleProperty"/>.</param>
    public double Get(string name) =>
        properties.TryGetValue(name, out var property) ? property.result : BattleProperty.GetConfig(name).baseValue;

    /// <param name="key">Identifies the contribution.</param>
    /// <param name="value">For multiplied properties the increase: 0.2 means 20 % more, and 0 changes nothing.</param>
    /// <param name="byAdd">Adds to the contribution instead of replacing it.</param>
    /// <returns>False if there is no such property.</returns>
    public bool Set(string name, string key, double value, bool byAdd = false)
    {
        if (Find(name) is not { } property)
            return false;

        property.set(key, property.calculate == UnitCalculate.Mul && !byAdd ? 1 + value : value, byAdd);
        return true;
    }

    public void SetBase(string name, double value) => Find(name)?.setBaseValue(value);

    public void Remove(string name, string key) => Find(name)?.remove(key);

    private MultiplyObjectByDouble? Find(string name)
    {
        if (!properties.TryGetValue(name, out var property))
            Log.Warning($"不存在的属性:{name}");
        return property;
    }
}
