namespace Game.Meta;

/// <summary>The equipment tab with both loadouts, the sets and the presets.</summary>
public sealed class HeroEquipPreview : PlayerPreview
{
    public HeroEquipPreview() : base(SamplePlayer.Late)
    {
        Step("the first loadout", () => Main.uiNode.eduTab = EduTab.Equipment);
        Step("the second loadout", () => Main.uiNode.equipNode.onClickSuit2Btn());
        Step("the sets", () => PopupManager.Instance.ShowWindow(new SuitBonusWindow(null, Hub.heroData.suitData!.weapon)));
        Step("the presets", () =>
        {
            PopupManager.Instance.HideAllWindow();
            Hub.saveSuitToSuitSetting(Hub.heroData.suitData!, Hub.heroData.suitData!.suitSettingList[0]);
            PopupManager.Instance.ShowWindow(new SuitSettingWindow());
        });
    }
}
