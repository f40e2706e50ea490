/*
 * Sets up sample screens as steps that build on one another: open the costume tab, choose a weapon
 * type, show the buying window, then close it and put a costume on.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>The wardrobe, and a costume that is bought and worn.</summary>
public sealed class VanityPreview : PlayerPreview
{
    private const int Crane = 20003;

    public VanityPreview() : base(SamplePlayer.Mid)
    {
        Step("for his weapon", () =>
        {
            Main.uiNode.eduTab = EduTab.Equipment;
            Page.onClickVanityTab();
        });
        Step("for every weapon", () => Page.vanityNode.setWeaponType(WeaponCategory.Skin));
        Step("buying", () => PopupManager.Instance.ShowWindow(new VanityBuyWindow(Hub.vanityDataRoot!.getData(Crane)!)));
        Step("worn", () =>
        {
            PopupManager.Instance.HideAllWindow();
            // Needs the type chosen by an earlier step, as the list is empty without one.
            var fox = Page.vanityNode.curDataList[0];
            Hub.gainVanity(fox);
            Hub.equipVanity(fox);
        });
    }

    private HeroEquipMainNode Page => Main.uiNode.equipNode;
}
