namespace Game.Store;

/// <summary>The store: its items, shelves, tabs and guarantees.</summary>
public sealed class StoreDataHandler : SimpleDataHandler<StoreConfigRoot, StoreDataRoot, StoreDataHandler>
{
    public override string module => "store";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    // Not in the data root: a second root is created to look at another account's save, and that one must not be updated.
    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        Global.Instance.addUpdateTime(dataRoot, this);
    }
}
