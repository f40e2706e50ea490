namespace Game.Store;

/// <summary>What was bought for money.</summary>
public sealed class IAPDataHandler : SimpleDataHandler<IAPConfigRoot, IAPDataRoot, IAPDataHandler>
{
    public override string module => "iap";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: purchases
public sealed class IAPConfigRoot : NSConfigObject;

public sealed class IAPDataRoot : UnitSimpleData<IAPConfigRoot>;
