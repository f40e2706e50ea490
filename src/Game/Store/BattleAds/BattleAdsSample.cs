namespace Game.Store;

/// <summary>Gives sample players some levels of battle bonuses. None is running, so their strength doesn't change.</summary>
public sealed class BattleAdsSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var bonus in hub.battleAdsDataRoot.adsList)
            bonus.addExp(player.Between(mid: 8, late: 30) - bonus.id);
        hub.saveBattleAds();
    }
}
