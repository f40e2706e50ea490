namespace Game.Store;

/// <summary>Gift codes.</summary>
public sealed class RedeemDataHandler : SimpleProtoBufDataHandler<RedeemConfigRoot, RedeemDataRoot, RedeemDataHandler>
{
    public override string module => "redeem";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override RedeemConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(RedeemConfigRoot config) => config.reload();
}

public sealed class RedeemDataRoot : SimpleProtobufDataRoot<RedeemConfig, RedeemData, RedeemConfigRoot>;

/// <summary>The codes of one type that the server has accepted from this player.</summary>
public sealed class RedeemData : SimpleDataByInstanceByDict<RedeemConfig, RedeemInstance>
{
    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        id = config.id;
    }
}
