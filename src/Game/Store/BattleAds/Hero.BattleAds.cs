namespace Game.Battle;

/// <summary>Each battle bonus is a skill of the hero, from its first use until he ends.</summary>
public partial class Hero
{
    private void startBattleAds()
    {
        mainData.activateBattleAdsEvent += activateBattleAds;
        mainData.battleAdsDataRoot?.dataList.FindAll(static bonus => bonus.isActive).ForEach(activateBattleAds);
    }

    private void stopBattleAds() => mainData.activateBattleAdsEvent -= activateBattleAds;

    private void activateBattleAds(BattleAdsData bonus)
    {
        var className = nameof(BattleAdsSkill) + bonus.id;
        if (skillManager.getSkillByTag(className) == null)
            triggerSkillInterval(className, className, parameters: new() { ["data"] = bonus });
    }
}
