/*
 * Keeps one UnitValueData for each entry of types, such as a level that can be upgraded, and loads
 * and saves them together with the object's own fields. initialize creates them empty, then
 * reloadData fills them from the save or, without one, from the configuration. Both ways end in
 * updateValue, which needs the id that they have set. toCacheData writes each value's saved form
 * back under its key.
 */
namespace Game.Data;

/// <summary>Player data of an object with levels. Its owner loads it from its own part of the save.</summary>
public class UnitData<C> : UnitSimpleData<C> where C : UnitConfig
{
    /// <summary>By their keys, in the order of <see cref="types"/>.</summary>
    public Dictionary<string, UnitValueData> values { get; private set; } = null!;

    /// <summary>Its row in the table of objects, for name and icon; null without an <see cref="objectTypeKey"/>.</summary>
    public ObjectConfig? objectConfig { get; private set; }

    /// <summary>
    /// Read by initialize during base construction, so an override can't rely on anything that a
    /// derived constructor sets.
    /// </summary>
    public virtual UnitValueType[]? types => null;

    public virtual string? objectTypeKey => null;

    public UnitValueData? effectData => values.GetValueOrDefault("effect");

    public override void initialize()
    {
        base.initialize();
        values = [];
        foreach (var type in types ?? [])
            values[type.key] = DataUtils.Instance.getObject<UnitValueData>(type.dataClassName)!;
    }

    public override void reloadData(Dictionary<string, object?>? parameters, C config)
    {
        // Both calls suppress their own update, so that updateValue runs just once, below.
        if (parameters != null)
            reloadDataByData(parameters, config, byUpdateValue: false);
        else
            reloadDataByConfig(config, byUpdateValue: false);
        updateValue();
    }

    /// <summary>
    /// The order matters: overrides of reloadDataOverByData find config, id and values already
    /// loaded, and updateValue comes last. A caller that passes false for byUpdateValue has to
    /// update afterwards.
    /// </summary>
    public void reloadDataByData(Dictionary<string, object?>? parameters, C config, bool byUpdateValue = true)
    {
        this.config = config;
        ReadSavedProperties(parameters);
        id = parameters.intValue("id");
        // The configuration is expected to have an entry for every key in values.
        foreach (var (key, value) in values)
            value.reloadDataByData(parameters.dictionaryValue(key), config.values[key]);
        reloadDataOverByData(parameters);
        if (byUpdateValue)
            updateValue();
    }

    public void reloadDataByConfig(C config, bool byUpdateValue = true)
    {
        this.config = config;
        ReadSavedProperties(null);
        id = config.id;
        foreach (var (key, value) in values)
            value.reloadDataByConfig(config.values[key]);
        reloadDataOverByConfig();
        if (byUpdateValue)
            updateValue();
    }

    /// <summary>
    /// A key that isn't among the values is ignored.
    /// </summary>
    public virtual void upgradeLevel(string key, int level = 1) => values.GetValueOrDefault(key)?.upgradeLevel(level);

    /// <summary>Adds levels for a preview; undo it with the negative number.</summary>
    public virtual void testUpgradeLevel(string key, int level = 1) => values.GetValueOrDefault(key)?.testUpgradeLevel(level);

    public void upgradeMaxLevel()
    {
        foreach (var value in values.Values)
            value.upgradeLevel(value.maxLevel);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // The values lie beside the object's own fields, as in {"id": 7, "effect": {...}}, so a
        // type's key must differ from theirs.
        foreach (var (key, value) in values)
            cacheData.setDict(key, value.toCacheData());
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (objectTypeKey != null)
            objectConfig = ObjectDataHandler.Instance.GetObjectConfig(objectTypeKey, id);
    }

    protected virtual void reloadDataOverByData(Dictionary<string, object?>? parameters) { }

    protected virtual void reloadDataOverByConfig() { }
}
