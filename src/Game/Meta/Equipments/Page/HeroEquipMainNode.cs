/*
 * Runs the page with its equipment, vanity and sticker tabs and its two loadouts. reload must come
 * before any click or tab event, since the handlers read educationNode. Choosing a loadout sets
 * equipSet, whose Changed event makes heroEquipNode dress the hero and redraw the slots; the
 * handlers here then read the result from heroData.suitData. tabChangeEvent leads to Enter and
 * Leave, which share prevSuit, the loadout to return to, while viewedSuit remembers the one last
 * looked at.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>
/// The equipment tab. While it is open, the hero wears the loadout that is shown; on leaving he changes back to his earlier one.
/// </summary>
public partial class HeroEquipMainNode
{
    private const int EquipTab = 0;
    private const int VanityTab = 1;
    private const int StickerTab = 2;
    private const int LastTierWithoutTitle = 5;

    private EducationNode educationNode = null!;
    private HeroSuitData? prevSuit;
    private HeroSuitData? viewedSuit;

    public EducationData educationData => educationNode.mainData;

    private HeroData heroData => educationData.heroData;

    private UnlockSystemDataRoot Unlocks => educationData.unlockSystemDataRoot;

    protected override void OnCreated()
    {
        suit1Btn.Clicked.Add(onClickSuit1Btn);
        suit2Btn.Clicked.Add(onClickSuit2Btn);
        tabBtn1.Clicked.Add(onClickEquipTab);
        tabBtn2.Clicked.Add(onClickVanityTab);
        tabBtn3.Clicked.Add(onClickStickerTab);
        titleBtn.Clicked.Add(OnClickInfoBtn);
        infoBtn.Clicked.Add(OnClickInfoBtn);
        closeButton.Clicked.Add(() => educationNode.uiNode.eduTab = EduTab.None);
        tab.Changed.Add(MarkChoices);
        equipSet.Changed.Add(MarkChoices);
    }

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        heroEquipNode.reload(educationNode, this);
        heroInfoNode.reload(educationNode);
        // Loadout ids start at 1 and pages at 0; a loadout that he does not have gives null.
        suit1Btn.reload(educationNode, heroData.suits.GetValueOrDefault(1));
        suit2Btn.reload(educationNode, heroData.suits.GetValueOrDefault(2));
        titleSettingBtn.reload(educationNode);
        halfCostLabel.reload(educationNode, PropType.X2SJ);
        Scope.BindBadge(RedPointKey.EquipmentEduTabEquipTab, tabBtn1.redPointStatus);
        Scope.BindBadge(RedPointKey.EquipmentEduTabVanityTab, tabBtn2.redPointStatus);
        Scope.BindBadge(RedPointKey.EquipmentEduTabStickerTab, tabBtn3.redPointStatus);
        Scope.BindUnlock(Unlocks.vanityUnlockData, tabBtn2.isLocked);
        Scope.BindUnlock(Unlocks.stickerUnlockData, tabBtn3.isLocked);
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += onEduTabChange);
        Scope.Listen(educationNode, it => it.changeEquipmentSuitAction += changeEquipmentSuitAction);
        StartVanity();
        StartStickers();
        ShowWornSets();
        reloadSuitInfoBtn();
        reloadTitleStatus();
        MarkChoices();
    }

    public void onClickEquipTab()
    {
        leaveVanityTabFocus();
        tab.SelectedIndex = EquipTab;
        // Forced, because the selected loadout may be the one already shown and reloadSuit would
        // return early. This dresses the figure again in the costumes for that loadout's weapon.
        heroEquipNode.reloadSuit(true);
        GuideDataHandler.PostNotification(GuideNotification.ClickEquipmentTabBtnNotification);
    }

    public void onClickVanityTab()
    {
        if (Unlocks.vanityUnlockData.IsOpenOrTell())
        {
            // The costumes follow the weapon in slot 0; while that slot is empty they are those
            // for Fist.
            ShowVanitiesFor(heroEquipNode.slotNode0.equipmentInstance?.config.weaponType ?? WeaponCategory.Fist);
            tab.SelectedIndex = VanityTab;
            enterVanityTabFocus();
        }

        // A refused tap changes no page, so tab.Changed cannot be relied on to correct the
        // buttons.
        MarkChoices();
    }

    public void onClickStickerTab()
    {
        if (Unlocks.stickerUnlockData.IsOpenOrTell())
        {
            leaveVanityTabFocus();
            tab.SelectedIndex = StickerTab;
            reloadStickerProperty();
        }

        MarkChoices();
    }

    public void onClickSuit1Btn() => ViewSuit(0);

    public void onClickSuit2Btn() => ViewSuit(1);

    /// <summary>Switches to the loadout that holds the piece.</summary>
    public HeroEquipSlotNode ShowSlotOf(EquipmentInstance worn)
    {
        // A suitId of 2 selects page 1. The change runs reloadSuit, which puts the loadout on the
        // hero, so viewedSuit must be read after it.
        equipSet.SelectedIndex = worn.suitId - 1;
        viewedSuit = heroData.suitData;
        return heroEquipNode.equipSlotNodeList[worn.slotId];
    }

    private void ViewSuit(int page)
    {
        equipSet.SelectedIndex = page;
        viewedSuit = heroData.suitData;
        addGestureToAutoEquipBtn(viewedSuit);
        GuideDataHandler.PostNotification(GuideNotification.ClickEquipmentSuitBtnNotification);
    }

    /// <summary>Selects the buttons of the open pages. This also undoes the selection after a tap on a locked tab.</summary>
    private void MarkChoices()
    {
        (tabBtn1.Selected, tabBtn2.Selected, tabBtn3.Selected) =
            (tab.SelectedIndex == EquipTab, tab.SelectedIndex == VanityTab, tab.SelectedIndex == StickerTab);
        (suit1Btn.Selected, suit2Btn.Selected) = (equipSet.SelectedIndex == 0, equipSet.SelectedIndex == 1);
    }

    private void addGestureToAutoEquipBtn(HeroSuitData? suit)
    {
        // The count is raised and the gesture shown only if no condition here objects.
        // GainsByAutoEquip is asked last, when the others have passed.
        if (suit is not { needAutoEquipRedPoint: true } || tab.SelectedIndex != EquipTab
            || !educationData.equipmentDataRoot.canAutoEquip || GuideDataHandler.Instance.IsGuiding || !educationNode.GainsByAutoEquip(suit))
            return;

        educationData.addAutoEquipCount();
        educationNode.setGesture(heroEquipNode.autoEquipBtn);
    }

    private void onEduTabChange(EduTab prevTab, EduTab curTab)
    {
        if (prevTab == EduTab.Equipment)
            Leave();
        else if (curTab == EduTab.Equipment)
            Enter();
    }

    private void Enter()
    {
        // Taken before setSuit changes it. If he wears loadout 1 and last viewed 2, prevSuit is 1,
        // viewedSuit stays 2, page 1 is selected, and Leave puts loadout 1 back on. On the first
        // visit both are the same.
        prevSuit = heroData.suitData;
        if (educationNode.battleObject is { isNormalBattle: true })
            heroData.suitOfRoad = prevSuit?.id ?? 0; // the program may end while he looks at the other one
        viewedSuit ??= prevSuit;
        educationData.setSuit(heroData, viewedSuit, force: true);
        equipSet.SelectedIndex = (heroData.suitData?.id ?? 1) - 1;
        if (tab.SelectedIndex == VanityTab)
            enterVanityTabFocus();
        addGestureToAutoEquipBtn(heroData.suitData);
        heroSaNode.heroSaTouchEvent();
        reloadSuitInfoBtn();
        reloadTitleStatus();
    }

    /// <summary>
    /// Index 5 still gives page 0 and index 6 is the first to give page 1. Without a
    /// pvpTrialDataRoot the comparison with null is false, which also gives page 0.
    /// </summary>
    private void reloadTitleStatus() =>
        showTitle.SelectedIndex = educationData.pvpTrialDataRoot?.pvpChapterIndex > LastTierWithoutTitle ? 1 : 0;

    private void Leave()
    {
        leaveVanityTabFocus();
        // If the earlier loadout has no weapon, the first armed one in suitList takes its place.
        // If none is armed, he goes back to the earlier one after all.
        if (prevSuit?.weapon == null)
            prevSuit = Array.Find(heroData.suitList, static suit => suit.weapon != null) ?? prevSuit;
        educationData.setSuit(heroData, prevSuit);
        // Cleared only after the change back, so that the loadout stays on record until he wears
        // it again.
        if (educationNode.battleObject is { isNormalBattle: true })
            heroData.suitOfRoad = 0;
        foreach (var weapon in educationData.weaponDataRoot?.dataList ?? [])
            educationData.viewWeapon(weapon);
    }
}
