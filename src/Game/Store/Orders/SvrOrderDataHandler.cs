namespace Game.Store;

/// <summary>Chests that the server has sold.</summary>
public sealed class SvrOrderDataHandler : SimpleDataHandler<SvrOrderConfigRoot, SvrOrderDataRoot, SvrOrderDataHandler>
{
    public override string module => "svrOrder";

    public override HandleDataType handleDataType => HandleDataType.Svr;
}

// TODO: purchases - orders of the server
public sealed class SvrOrderConfigRoot : NSConfigObject;

public sealed class SvrOrderDataRoot : UnitSimpleData<SvrOrderConfigRoot>;
