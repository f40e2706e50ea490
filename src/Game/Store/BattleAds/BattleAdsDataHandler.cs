namespace Game.Store;

/// <summary>Battle bonuses, which the player gets for tea breaks.</summary>
public sealed class BattleAdsDataHandler : SimpleDataHandler<BattleAdsConfigRoot, BattleAdsDataRoot, BattleAdsDataHandler>
{
    public override string module => "battleAds";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
