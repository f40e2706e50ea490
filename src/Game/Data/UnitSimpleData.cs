namespace Game.Data;

/// <summary>
/// The player's data for one entry of the configuration. It is loaded from his save or, if that has none, with the values of a new
/// player, and writes its saved form. <see cref="initialize"/> runs before the constructors of derived classes: create lists and
/// children there.
/// </summary>
public partial class UnitSimpleData<C> : IUnitSimpleData
{
    public UnitSimpleData() => initialize();

    /// <summary>The entry of the configuration; null until the first load.</summary>
    public C config { get; protected set; } = default!;

    public virtual int id { get; protected set; }

    /// <summary>
    /// The saved form. It stays the same dictionary from one <see cref="initialize"/> to the next, and a parent's saved form contains it,
    /// so every change shows there.
    /// </summary>
    public Dictionary<string, object?> cacheData { get; protected set; } = null!;

    /// <summary>Resets everything: called on creation, and before the player's data is loaded again.</summary>
    public virtual void initialize() => (cacheData, children) = ([], null);

    /// <summary>Loads from the save or, if that is null, from the configuration.</summary>
    public virtual void reloadData(Dictionary<string, object?>? parameters, C config)
    {
        if (parameters != null)
            reloadByData(parameters, config);
        else
            reloadByConfig(config);
    }

    /// <summary>Loads from the save. With null, every saved field gets its default, which may differ from a new player's value.</summary>
    public void reloadByData(Dictionary<string, object?>? parameters, C config)
    {
        this.config = config;
        ReadSavedProperties(parameters);
        reloadDataByData(parameters);
        Load(parameters);
        updateValue();
    }

    /// <summary>Sets the values of a new player.</summary>
    public void reloadByConfig(C config)
    {
        this.config = config;
        ReadSavedProperties(null);
        reloadDataByConfig();
        Load(null);
        updateValue();
    }

    /// <summary>Removes its registrations elsewhere, before it is dropped.</summary>
    public virtual void clean() { }

    /// <summary>
    /// Updates and returns the saved form. Derived classes write what <see cref="SavedAttribute"/> can't, and end with this.
    /// </summary>
    public virtual Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("id", id);
        WriteSavedProperties();
        SaveChildren();
        return cacheData;
    }

    /// <summary>
    /// Reads what takes more than <see cref="SavedAttribute"/>; derived classes after this. The properties marked with that already have their
    /// values.
    /// </summary>
    protected virtual void reloadDataByData(Dictionary<string, object?>? parameters) => id = parameters.intValue("id");

    /// <summary>Sets the values of a new player that aren't the initial ones; derived classes set theirs after this.</summary>
    protected virtual void reloadDataByConfig()
    {
        if (config is NSConfigObject entry)
            id = entry.id;
    }

    /// <summary>
    /// Loads what a save and a new player's start share, after the two above: the children, and fields whose default is what a new
    /// player has.
    /// </summary>
    /// <param name="saved">Null for a new player.</param>
    protected virtual void Load(Dictionary<string, object?>? saved) { }

    /// <summary>Computes the values that depend on the loaded fields.</summary>
    protected virtual void updateValue() { }

    /// <summary>Loads the properties marked with <see cref="SavedAttribute"/>. The overrides are generated.</summary>
    /// <param name="saved">Null for a new player.</param>
    protected virtual void ReadSavedProperties(Dictionary<string, object?>? saved) { }

    protected virtual void WriteSavedProperties() { }
}
