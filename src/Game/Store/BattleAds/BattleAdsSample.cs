namespace Game.Store;

/// <summary>Sample players have raised their battle bonuses a little. None runs, so their strength is as it was.</summary>
public sealed class BattleAdsSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var bonus in hub.battleAdsDataRoot.adsList)
            bonus.addExp(player.Between(mid: 8, late: 30) - bonus.id);
        hub.saveBattleAds();
    }
}
