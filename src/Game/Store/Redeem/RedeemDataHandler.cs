namespace Game.Store;

/// <summary>Codes that players type in.</summary>
public sealed class RedeemDataHandler : SimpleProtoBufDataHandler<RedeemConfigRoot, RedeemDataRoot, RedeemDataHandler>
{
    public override string module => "redeem";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new RedeemConfigRoot();
        configRoot.reload();
    }
}

// TODO: codes
public sealed class RedeemDataRoot : UnitSimpleData<RedeemConfigRoot>;
