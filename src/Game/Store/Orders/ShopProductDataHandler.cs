namespace Game.Store;

/// <summary>All that is sold for money.</summary>
public sealed class ShopProductDataHandler : SimpleDataHandler<ShopProductConfigRoot, ShopProductDataRoot, ShopProductDataHandler>
{
    public override string module => "shopProduct";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: purchases - products
public sealed class ShopProductConfigRoot : NSConfigObject;

public sealed class ShopProductDataRoot : UnitSimpleData<ShopProductConfigRoot>;
