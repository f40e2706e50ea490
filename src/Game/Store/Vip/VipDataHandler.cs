namespace Game.Store;

/// <summary>What the player gets for what he has bought in all.</summary>
public sealed class VipDataHandler : SimpleDataHandler<VipConfigRoot, VipDataRoot, VipDataHandler>
{
    public override string module => "vip";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
