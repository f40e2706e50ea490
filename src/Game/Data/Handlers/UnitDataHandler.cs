namespace Game.Data;

/// <summary>
/// The base of modules with player data, with any kind of configuration. After a load, the player's table and the data root's saved form are
/// the same dictionary.
/// </summary>
public abstract class UnitDataHandler<A, B, C> : DataHandler<C>
    where B : UnitSimpleData<A>, new()
    where C : UnitDataHandler<A, B, C>, new()
{
    /// <summary>The object stays the same when the player's data is loaded again; its children are new then.</summary>
    public virtual B dataRoot { get; private set; } = null!;

    /// <summary>The name of the configuration file and of the player's table.</summary>
    public virtual string module => "";

    private protected abstract A ConfigOfData { get; }

    public override void SaveCacheData()
    {
        dataRoot?.toCacheData();
        base.SaveCacheData();
    }

    public override string GetStringByEncrptUserData()
    {
        dataRoot?.toCacheData();
        return base.GetStringByEncrptUserData();
    }

    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        if (dataRoot == null)
            dataRoot = new B();
        else
            dataRoot.initialize();
        onCreateDataRoot();
        dataRoot.reloadData(_userData?.Count > 0 ? _userData : null, ConfigOfData);
        _userData = dataRoot.toCacheData();
    }

    /// <summary>Called when the data root is new or has been emptied, before it is loaded.</summary>
    protected virtual void onCreateDataRoot() { }
}
