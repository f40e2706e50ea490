/*
 * Walks through the equipment page in steps that build on each other: the whole set goes onto the
 * second loadout because the step before selected it, and that loadout must hold a weapon.
 */
namespace Game.Meta;

/// <summary>The equipment tab with both loadouts, the sets and the presets.</summary>
public sealed class HeroEquipPreview : PlayerPreview
{
    public HeroEquipPreview() : base(SamplePlayer.Late)
    {
        Step("the first loadout", () => Main.uiNode.eduTab = EduTab.Equipment);
        Step("the second loadout", () => Main.uiNode.equipNode.onClickSuit2Btn());
        Step("a whole set", () =>
        {
            var loadout = Hub.heroData.suitData!;
            // Sets are listed by weapon type; index 2 takes the third one for the worn weapon.
            var sets = EquipmentSuitDataHandler.Instance.configRoot.listCons[loadout.weapon!.config.weaponType].cons;
            foreach (var kind in sets[2].equipmentCons)
                Main.tryEquipEquipment(loadout, Hub.addEquipmentInstance(kind.id, "preview"));
        });
        Open("the sets", () => new SuitBonusWindow(Hub.heroData.weaponInstance!.equipmentData!.suitData, null));
        Step("the presets", () =>
        {
            PopupManager.Instance.HideAllWindow();
            // Saved first, so that the window opens with a filled preset.
            Hub.saveSuitToSuitSetting(Hub.heroData.suitData!, Hub.heroData.suitData!.suitSettingList[0]);
            PopupManager.Instance.ShowWindow(new SuitSettingWindow());
        });
    }
}
