namespace Game.Store;

/// <summary>The shop.</summary>
public sealed class StoreDataHandler : SimpleDataHandler<StoreConfigRoot, StoreDataRoot, StoreDataHandler>
{
    public override string module => "store";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: shop
public sealed class StoreConfigRoot : NSConfigObject;
