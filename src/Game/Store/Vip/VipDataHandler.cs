namespace Game.Store;

/// <summary>What the player gets for what he has bought in all.</summary>
public sealed class VipDataHandler : SimpleDataHandler<VipConfigRoot, VipDataRoot, VipDataHandler>
{
    public override string module => "vip";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: VIP levels
public sealed class VipConfigRoot : NSConfigObject;

public sealed class VipDataRoot : UnitSimpleData<VipConfigRoot>
{
    public Action? upgradeEvent { get; set; }

    public int level { get; private set; }

    public int totalVipPoint { get; private set; }

    /// <summary>From this level on the player needs no tea breaks.</summary>
    public int noAdsLevel => int.MaxValue;
}
