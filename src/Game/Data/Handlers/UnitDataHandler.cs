namespace Game.Data;

/// <summary>
/// A module with player data, whatever its configuration is made of. After a load the player's table and the data root's saved form are
/// one and the same.
/// </summary>
public abstract class UnitDataHandler<A, B, C> : DataHandler<C>
    where B : UnitSimpleData<A>, new()
    where C : UnitDataHandler<A, B, C>, new()
{
    /// <summary>Stays the same when the player's data is loaded again; its children are new then.</summary>
    public virtual B dataRoot { get; private set; } = null!;

    /// <summary>Names the configuration file and the player's table.</summary>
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

    /// <summary>The data root is new or empty again, and not loaded yet.</summary>
    protected virtual void onCreateDataRoot() { }
}
