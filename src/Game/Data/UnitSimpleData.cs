using Google.Protobuf;

namespace Game.Data;

/// <summary>
/// What the player has of one thing in the configuration: it is loaded from his save, or from the configuration alone where he
/// has none, and knows its saved form. <see cref="initialize"/> runs before the constructors of derived classes: make lists and
/// children there.
/// </summary>
public partial class UnitSimpleData<C> : IUnitSimpleData
{
    public UnitSimpleData() => initialize();

    /// <summary>Belongs to the configuration; none until the first load.</summary>
    public C config { get; protected set; } = default!;

    public virtual int id { get; protected set; }

    /// <summary>
    /// The saved form. It stays the same dictionary from one <see cref="initialize"/> to the next, so a parent's saved form holds it
    /// and sees every change.
    /// </summary>
    public Dictionary<string, object?> cacheData { get; protected set; } = null!;

    /// <summary>Begins anew: on creation, and again before the player's data is loaded another time.</summary>
    public virtual void initialize() => cacheData = [];

    /// <summary>From the save, or from the configuration alone without one.</summary>
    public virtual void reloadData(Dictionary<string, object?>? parameters, C config)
    {
        if (parameters != null)
            reloadByData(parameters, config);
        else
            reloadByConfig(config);
    }

    /// <summary>From the save. Without one every saved field has its default, which may differ from a new player's.</summary>
    public void reloadByData(Dictionary<string, object?>? parameters, C config)
    {
        this.config = config;
        reloadDataByData(parameters);
        LoadChildren(parameters);
        updateValue();
    }

    /// <summary>What a new player has.</summary>
    public void reloadByConfig(C config)
    {
        this.config = config;
        reloadDataByConfig();
        LoadChildren(null);
        updateValue();
    }

    /// <summary>Releases what this has registered elsewhere, before it is dropped.</summary>
    public virtual void clean() { }

    /// <summary>
    /// Brings the saved form up to date. Derived classes write their own fields, ask their children to do the same and end with this.
    /// </summary>
    public virtual Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("id", id);
        return cacheData;
    }

    /// <summary>Reads the saved fields; derived classes read theirs after this.</summary>
    protected virtual void reloadDataByData(Dictionary<string, object?>? parameters) => id = parameters.intValue("id");

    /// <summary>Sets what a new player has; derived classes set theirs after this.</summary>
    protected virtual void reloadDataByConfig()
    {
        if (config is NSConfigObject entry)
            id = entry.id;
    }

    protected virtual void reloadDataByModel(IMessage message) { }

    /// <summary>Loads the children, after its own fields.</summary>
    /// <param name="saved">None for a new player.</param>
    protected virtual void LoadChildren(Dictionary<string, object?>? saved) { }

    /// <summary>Works out what follows from the loaded fields.</summary>
    protected virtual void updateValue() { }
}
