namespace Game.Battle;

/// <summary>Values of the whole battle to which skills and foes contribute, such as the damage of all foes.</summary>
public sealed partial class BattleObject
{
    private readonly Dictionary<string, MultiplyObjectByDouble> properties = [];

    public double foeNormalAttackRate => getProperty("FoeNormalAttackRate");

    public double bossNormalAttackRate => getProperty("BossNormalAttackRate");

    /// <param name="property">One of the names in <see cref="BattleProperty"/>.</param>
    public double getProperty(string property) =>
        properties.TryGetValue(property, out var found)
            ? found.result
            : BattlePropertyDataHandler.Instance.configRoot.cons.GetValueOrDefault(property)?.baseValue ?? 0;

    public float getFloatProperty(string property) => (float)getProperty(property);

    public void setPropertyBaseValue(string property, double baseValue = 0) => Find(property)?.setBaseValue(baseValue);

    /// <param name="key">The contribution's key.</param>
    /// <param name="value">For a property that is multiplied, 0.2 means 20 % more.</param>
    /// <param name="byAdd">Adds to the contribution instead of replacing it.</param>
    public void setPropertyValue(string property, string key, double value, bool byAdd = false)
    {
        if (Find(property) is { } found)
            found.set(key, found.calculate == UnitCalculate.Mul && !byAdd ? value + 1 : value, byAdd);
    }

    public void removeProperty(string property, string key) => Find(property)?.remove(key);

    private void initProperty()
    {
        properties.Clear();
        foreach (var config in BattlePropertyDataHandler.Instance.configRoot.configs.Values)
        {
            if (config.inBattle)
                properties[config.key] = new MultiplyObjectByDouble(config.baseValue, config.calculate);
        }
    }

    private void stopProperty() => properties.Clear();

    private MultiplyObjectByDouble? Find(string property)
    {
        if (!properties.TryGetValue(property, out var found))
            Log.Warning($"不存在的属性:{property}");
        return found;
    }
}
