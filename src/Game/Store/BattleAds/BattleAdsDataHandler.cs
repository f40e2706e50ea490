namespace Game.Store;

/// <summary>Bonuses for the battle, each for a tea break.</summary>
public sealed class BattleAdsDataHandler : SimpleDataHandler<BattleAdsConfigRoot, BattleAdsDataRoot, BattleAdsDataHandler>
{
    public override string module => "battleAds";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
