namespace Game.Store;

/// <summary>Bonuses for the battle, for watching an advertisement.</summary>
public sealed class BattleAdsDataHandler : SimpleDataHandler<BattleAdsConfigRoot, BattleAdsDataRoot, BattleAdsDataHandler>
{
    public override string module => "battleAds";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: battle bonuses
public sealed class BattleAdsConfigRoot : NSConfigObject;

public sealed class BattleAdsDataRoot : UnitSimpleData<BattleAdsConfigRoot>;
