/*
 * Shows one loadout at a time and dresses the figure to match. reload shows the loadout worn at
 * that moment; afterwards a change of page.equipSet runs reloadSuit, which puts the chosen loadout
 * on the hero and calls Show. Show fills the slots, the badge, the weapon text and the figure. The
 * slots follow their own pieces, so only a change of weapon needs Show again. The power follows
 * the hero of the running battle.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The seven slots of the shown loadout, the hero's power, and the buttons that change all slots at once.</summary>
public partial class HeroEquipNode
{
    private EducationNode educationNode = null!;
    private HeroEquipMainNode page = null!;

    /// <summary>The seven slots; the index is the slot's id.</summary>
    public List<HeroEquipSlotNode> equipSlotNodeList { get; private set; } = [];

    public HeroSuitData? suitData { get; private set; }

    private EducationData educationData => educationNode.mainData;

    protected override void OnCreated()
    {
        equipSlotNodeList = [slotNode0, slotNode1, slotNode2, slotNode3, slotNode4, slotNode5, slotNode6];
        foreach (var slot in equipSlotNodeList)
            slot.Clicked.Add(() => equipSlotBtnEvent(slot));
        autoEquipBtn.Clicked.Add(onClickAutoEquipBtn);
        suitSettingBtn.Clicked.Add(onClickSubSuitBtn);
        suitUseBtn.Clicked.Add(onClickSuitUseBtn);
    }

    public void reload(EducationNode educationNode, HeroEquipMainNode page)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.page) = (educationNode, page);
        var worn = educationData.heroData.suitData;
        // The figure starts without costumes, since Show below picks the set by weapon type. Its
        // reload applies the player's mute setting, so closeHeroSpeak has to come after it to keep
        // the bubble silent.
        page.heroSaNode.reload(educationData, worn, null, this);
        page.heroSaNode.closeHeroSpeak();
        // Set before the handler is attached, so that opening the page does not put the worn
        // loadout on a second time. Loadout 2 is page 1; with none worn it is page 0.
        page.equipSet.SelectedIndex = (worn?.id ?? 1) - 1;
        Scope.On(page.equipSet.Changed, () => reloadSuit());
        Scope.BindUnlock(educationData.unlockSystemDataRoot.suitSettingUnlockData, isOpen => suitSettingBtn.Visible = isOpen);
        Scope.BindUnlock(educationData.clanUnlockSystemData, isOpen => suitUseBtn.Visible = isOpen);
        chipEntryNode.reload(educationNode);
        Scope.Listen(educationData, it =>
        {
            it.equipEquipmentToSuitAction += onEquipChange;
            it.unequipEquipmentFromSuitAction += onEquipChange;
        });
        Scope.Listen(educationNode, it => it.startMainBattleEndEvent += reloadPower);
        Show(worn);
        reloadPower();
    }

    /// <summary>Shows the loadout that is selected on the page, and has the hero wear it.</summary>
    public void reloadSuit(bool force = false)
    {
        var chosen = educationData.heroData.suits.GetValueOrDefault(page.equipSet.SelectedIndex + 1);
        if (!force && chosen == suitData)
            return;

        educationData.setSuit(educationData.heroData, chosen, force: true);
        Show(chosen);
    }

    private void Show(HeroSuitData? suit)
    {
        // ShowWeapon reads suitData, so it is set first. A null loadout is only remembered and
        // nothing is redrawn.
        suitData = suit;
        if (suit == null)
            return;

        // The named scopes are started afresh for each loadout, so the badge and the weapon of the
        // previous one no longer reach this node.
        Scope.Fresh("badge").BindBadge(RedPointKey.Suit + suit.id, autoEquipBtn.redPointStatus);
        foreach (var (slotId, slot) in equipSlotNodeList.Index())
            slot.start(educationNode, suit, slotId);
        Scope.Fresh("weapon").Listen(suit.weapon, it =>
        {
            it.upgradeLevelEvent += _ => ShowWeapon();
            it.upgradeQualityEvent += _ => ShowWeapon(); // also raised by a reset
        });
        ShowWeapon();
        // Costume sets are keyed by weapon type. Without a weapon the key is None, and a missing
        // entry gives null, a figure without a costume set.
        var school = suit.weapon?.config.weaponType ?? WeaponCategory.None;
        page.heroSaNode.animeNode.reload(suit, educationData.heroData.vanities.GetValueOrDefault(school));
    }

    private void ShowWeapon()
    {
        var weapon = suitData?.weapon;
        weaponNameLabel.Text = weapon?.name ?? LocalizedUtils.StringForKey("两手空空");
        weaponLevelLabel.Text = weapon == null ? "" : LocalizedUtils.Format("{0} · 等级 {1}/{2}",
            LocalizedUtils.StringForKey(WeaponCategory.GetNameById(weapon.config.weaponType)), weapon.level, weapon.maxLevel);
    }

    /// <summary>Only redraws: the weapon may also change while the tab is closed and the hero wears the other loadout.</summary>
    private void onEquipChange(HeroSuitData suit, EquipmentInstance instance)
    {
        if (suit == suitData && instance.config.isWeapon)
            Show(suit);
    }

    private void reloadPower()
    {
        if (educationNode.battleObject?.hero is not { } hero)
            return;

        // Another battle can bring another hero, so the handler moves to the present one. The
        // event tells only of changes, hence the direct call for the first value.
        Scope.Fresh("power").Listen(hero, it => it.changePowerAction += changePowerAction);
        changePowerAction(hero.power);
    }

    private void changePowerAction(double power) =>
        powerNode.textLabel.Text = LocalizedUtils.Format("战力:{0}", ObjectConvert.toMPLString(power));

    private void onClickAutoEquipBtn()
    {
        if (suitData != null)
            educationNode.TryAutoEquip(suitData);
    }

    private void equipSlotBtnEvent(HeroEquipSlotNode slot)
    {
        // Posted before the check, so the guide hears of the tap even if there is nothing to
        // choose.
        GuideDataHandler.PostNotification(GuideNotification.ClickHeroEquipSlotNodeNotification);
        if (educationData.getEquipmentInstanceList(slot.slotId, WeaponCategory.All).Count > 0)
        {
            slot.OpenWindow();
            return;
        }

        // From Amulet upwards the message says that the slot is not open yet; below it, where such
        // a piece can be earned.
        if (slot.slotId >= EquipmentSlot.Amulet)
            Toast.Show("暂未开放,敬请期待");
        else
            Toast.Show("暂未获得{0},可前往装备试炼获得", LocalizedUtils.StringForKey(EquipmentSlot.Slots[slot.slotId].name));
    }

    private void onClickSubSuitBtn() => PopupManager.Instance.ShowWindow(new SuitSettingWindow());

    private void onClickSuitUseBtn() => PopupManager.Instance.ShowWindow(new EquipmentSuitUseWindow());
}
