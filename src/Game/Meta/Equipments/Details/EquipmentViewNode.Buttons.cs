/*
 * Connects the buttons of the item view to their actions and sets how they look for the chosen
 * piece. OnCreated hooks each button once, and the hook passes on the piece that is chosen at the
 * time of the click. ShowButtons runs as the last part of reloadView. Windows opened to upgrade
 * the piece report back through OnWindowClosed, which redraws the view and tells the item window.
 */
namespace EquipmentUI;

/// <summary>The buttons for the chosen piece. Each opens its window whether or not its upgrade arrow is shown.</summary>
public partial class EquipmentViewNode
{
    protected override void OnCreated()
    {
        Hook(equipBtn, onClickEquipBtn);
        Hook(upgradeLevelBtn, onClickUpgradeBtn);
        Hook(upgradeStarBtn, onClickStarBtn);
        Hook(upgradeSkillBtn, piece => PopupManager.Instance.ShowWindow(new EquipmentUpgradeSkillWindow(piece, OnWindowClosed)));
        // Doesn't redraw here: Show has subscribed reloadView to the piece's protectedChangeEvent.
        Hook(protectBtn, piece => educationData.setEquipmentProtected(piece, !piece.isProtected));
        Hook(favorBtn, onClickFavorBtn);
        Hook(suitInfoBtn, piece => PopupManager.Instance.ShowWindow(new SuitBonusWindow(piece.equipmentData!.suitData, null)));
        Hook(forgeBtn, piece => PopupManager.Instance.ShowWindow(new EquipmentSmithWindow(piece, OnWindowClosed)));
    }

    /// <summary>The second half of a double click does nothing: it would take off again what he has just put on.</summary>
    private void Hook(Button button, Action<EquipmentInstance> act) => button.Clicked.Add((EventContext click) =>
    {
        // The pattern also drops clicks while no piece is chosen or after the piece was deleted,
        // so the actions get a piece that still exists.
        if (click.ClickCount <= 1 && equipmentInstance is { deleted: false } piece)
            act(piece);
    });

    /// <summary>
    /// While a loadout setting is edited, worn means that this very piece is in the setting's slot,
    /// whatever the player really wears.
    /// </summary>
    private bool IsWorn(EquipmentInstance piece) =>
        suitSettingData == null ? piece.equiped : suitSettingData.getInstance(slotId) == piece;

    private void ShowButtons(EquipmentInstance piece)
    {
        isEquiped.SelectedIndex = IsWorn(piece) ? 1 : 0;
        reloadForgeBtn(piece);
        // A star needs the highest level and a quality below the highest. onClickStarBtn tests the
        // same two conditions and explains each with a toast, so keep both places in step.
        upgradeStarBtn.Greyed = piece.isMaxQuality || !piece.isMaxLevel;
        upgradeStarBtn.Text = LocalizedUtils.StringForKey(piece.isMaxQuality ? "已满星" : "升星");
        canUpgradeStar.SelectedIndex = educationData.checkEquipCanUpgradeStar(piece) ? 1 : 0;
        upgradeLevelBtn.Greyed = piece.isMaxLevel;
        upgradeLevelBtn.Text = LocalizedUtils.StringForKey(piece.isMaxLevel ? "已满级" : "升级");
        // The half-cost page appears only if the level can be raised now; otherwise displayHC has
        // no effect.
        canUpgradeLevel.SelectedPage = !educationData.checkEquipCanUpgradeLevel(piece) ? "0" : piece.displayHC ? "halfCost" : "1";
        canUpgradeSkill.SelectedIndex = educationData.checkEquipCanUpgradeSkill(piece) ? 1 : 0;
        hasSuitBonus.SelectedIndex = piece.equipmentData!.suitData != null ? 1 : 0;
        (protectBtn.Selected, favorBtn.Selected) = (piece.isProtected, piece.equipmentData.favor);
    }

    private void reloadForgeBtn(EquipmentInstance piece)
    {
        forgeBtn.Visible = piece.smith != null;
        // One arrow stands for two things: the smithing can go up, or at least one entry of its
        // levelList can be refined. Without smithing the second test is null == true, which is
        // false.
        canUpgradeForge.SelectedIndex =
            educationData.checkEquipCanUpgradeSmith(piece) || piece.smith?.levelList.Exists(educationData.CanRefine) == true ? 1 : 0;
    }

    private void onClickEquipBtn(EquipmentInstance piece)
    {
        // With a setting open, the click writes the piece to the slot, or null if it is there
        // already. Otherwise a worn piece comes off and another one goes to suitData, which is set
        // whenever suitSettingData is null.
        if (suitSettingData != null)
            educationData.setSuitSettingSlot(educationData.heroData, suitSettingData, slotId, IsWorn(piece) ? null : piece);
        else if (piece.equiped)
            educationData.uneqiupEquimentFromSuit(educationData.heroData, piece);
        else
            educationNode.tryEquipEquipment(suitData!, piece);
        // Taking the piece off may already have cleared the selection through the item window;
        // reloadView then finds no piece and returns.
        reloadView();
    }

    private void onClickUpgradeBtn(EquipmentInstance piece)
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickUpgradeEquipBtnNotification);
        PopupManager.Instance.ShowWindow(new EquipmentUpgradeWindow(piece, OnWindowClosed));
    }

    private void onClickStarBtn(EquipmentInstance piece)
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickUpgradeStarBtnNotification);
        if (piece.isMaxQuality)
            Toast.Show("装备已经满星");
        else if (!piece.isMaxLevel)
            Toast.Show("需要达到{0}级才能升星", piece.maxLevel);
        else
            PopupManager.Instance.ShowWindow(new EquipmentStarWindow(piece, OnWindowClosed));
    }

    private void onClickFavorBtn(EquipmentInstance piece)
    {
        // The favor mark belongs to the kind, so it holds for all pieces of that kind. The button
        // shows the value read back after the call.
        var kind = piece.equipmentData!;
        educationData.setEquipmentFavor(kind, !kind.favor);
        favorBtn.Selected = kind.favor;
        if (kind.favor)
            Toast.Show("已添加为你关注的装备，在其他地方出现时会有<img src='ui://CommonUI/Favor' width=95 height=95 />的标识");
    }

    private void OnWindowClosed()
    {
        // The window that was opened from here can close after this view is gone.
        if (IsDisposed)
            return;

        reloadView();
        equipmentChangeEvent?.Invoke();
    }
}
