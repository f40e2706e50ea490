namespace Game.Store;

/// <summary>VIP levels, which the player gets for his purchases.</summary>
public sealed class VipDataHandler : SimpleDataHandler<VipConfigRoot, VipDataRoot, VipDataHandler>
{
    public override string module => "vip";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
