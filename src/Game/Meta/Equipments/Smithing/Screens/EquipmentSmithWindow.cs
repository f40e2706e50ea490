/*
 * Runs the smithy of one piece. Reload builds the requirement slots and redraws every part except
 * the affix rows, while the event handlers redraw just what a change touches. The slots are shared
 * with the selection window, which changes them in place. An upgrade passes the checks of
 * onClickUpgradeBtn and goes on to Forge, which pays, raises the level, uses up the spares and
 * opens the result. The piece must have smith data.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>The smithy for one piece: the price and the gain of its next level, and its affixes.</summary>
public sealed class EquipmentSmithWindow(EquipmentInstance instance, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentSmithMainNode, EquipmentSmithNode>(callBack)
{
    /// <summary>
    /// Replaced by each Reload, because the requirements differ from level to level.
    /// </summary>
    private List<EquipmentSmithMatObject> matObjs = [];

    private EquipmentSmithInstance Smith => instance.smith!;

    private IEnumerable<EquipmentInstance> Spares => matObjs.SelectMany(static slot => slot.materialList);

    /// <summary>
    /// Also true for an empty list, so a level without requirements asks for no spares.
    /// </summary>
    private bool HasMaterials => matObjs.TrueForAll(static slot => slot.isFull);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.nameLabel.Text = instance.name;
        viewNode.btn.Icon = Resource.getResourceIcon(instance.smithUpgradeCostType);
        viewNode.btn.Clicked.Add(onClickUpgradeBtn);
        viewNode.resetBtn.Clicked.Add(resetBtnEvent);
        viewNode.resourceNode.reload(educationNode, instance.config.isAcc ? Resource.Gold : Resource.Iron);
        viewNode.oreCounter.reload(educationNode, instance.smithUpgradeCostType);
        viewNode.oreNode.cell.Clicked.Add(() => PopupManager.Instance.ShowWindow(new ItemInfoWindow(instance.smithUpgradeCostType)));
        // Filled only once: the rows subscribe to the data themselves, so Reload can leave them
        // out.
        viewNode.abilityList.Fill(Smith.levelList, (EquipmentSmithLevelChangeCellNode row, EquipmentSmithLevelInstance place, int index) =>
            row.reload(educationNode, instance, place, index));

        Scope.Listen(educationData, it =>
        {
            // Only the reset is handled here. After an upgrade Forge calls Reload itself, once the
            // spares are gone as well.
            it.resetEquipmentSmithAction += _ => Reload();
            it.changeResourceEvent += _ => reloadResourceView();
        });
        Scope.Listen(Smith, it =>
        {
            it.changeAbilityAction += _ => reloadLevelView();
            it.changeAbilityRateAction += (_, _) => reloadLevelView();
        });
        Reload();
    }

    private void Reload()
    {
        // Has to come before reloadMaterialView, which draws its cells and greys the button
        // according to these slots.
        matObjs = EquipmentSmithMatObject.SlotsFor(instance, educationData);
        viewNode.weaponIconNode.reload(instance);
        reloadSkillView();
        reloadLevelView();
        reloadMaterialView();
        reloadResourceView();
    }

    private void reloadSkillView()
    {
        viewNode.currLevelLabel.Text = LocalizedUtils.Format("{0}阶", Smith.level);
        viewNode.nextLevelLabel.Text = LocalizedUtils.Format("{0}阶", Math.Min(Smith.level + 1, Smith.maxLevel));
        viewNode.isMaxLevel.SelectedIndex = Smith.isMaxLevelByShow ? 1 : 0;
        viewNode.canResetPage.SelectedIndex = instance.isSmith ? 1 : 0;
    }

    private void reloadLevelView()
    {
        viewNode.abilityNode.reload(Smith, educationNode.battleObject?.hero);
        reloadRedPoint();
    }

    private void reloadMaterialView()
    {
        viewNode.materialTitle1.Text = LocalizedUtils.Format("升到{0}阶共需要以下材料：", Smith.level + 1);
        viewNode.btn.Greyed = !HasMaterials;
        viewNode.materialList.Fill(matObjs, (EquipmentSmithMaterialNode cell, EquipmentSmithMatObject slot) =>
        {
            cell.reload(instance, slot);
            // Added after cell.reload, which clears the cell's Scope. In the other order the
            // handler would be lost at once; without the clearing, a cell that is filled again
            // would also open its former slot.
            cell.Scope.On(cell.Clicked, () => onClickMaterialList(slot));
        });
        viewNode.materialList.ResizeToFit();
    }

    private void reloadResourceView()
    {
        var (ore, cost) = (instance.smithUpgradeCostType, instance.smithUpgradeCost);
        var owned = educationData.resourceShowCount(ore);
        viewNode.btn.resourceLabel.Text = ObjectConvert.toMPString(cost);
        viewNode.btn.isEnough.SelectedIndex = owned >= cost ? 1 : 0;
        viewNode.oreNode.cell.Icon = Resource.getResourceIcon(ore);
        viewNode.oreNode.nameLabel.Text = Resource.getResourceName(ore);
        viewNode.oreNode.countLabel.Text = EquipmentSmithMaterialNode.Tally(owned, cost);
        // Whether an affix can be refined may depend on the resources too, so the red point is
        // refreshed along with the prices.
        reloadRedPoint();
    }

    private void reloadRedPoint() => viewNode.tabBtn2.isRedPoint.SelectedIndex =
        Smith.levelList.Exists(educationData.CanRefine) ? 1 : 0;

    private void onClickUpgradeBtn()
    {
        // Forge turns Touchable off until the result closes, and clicks that still arrive in
        // between end here.
        if (!Touchable)
            return;

        // The first check that fails gives the only message, and nothing is paid or changed before
        // Forge. The last check looks at the piece together with the chosen spares.
        if (!educationData.checkResourceEnough(instance.smithUpgradeCostType, instance.smithUpgradeCost))
            educationNode.ResourceNotEnough(instance.smithUpgradeCostType);
        else if (Smith.isMaxLevelByShow)
            Toast.Show("锻造已经满级");
        else if (!HasMaterials)
            Toast.Show("缺少锻造材料");
        else if (!PieceTexts.Refuses(PieceTexts.RefusalOfRaising(instance, Spares)))
            Forge();
    }

    private void Forge()
    {
        Touchable = false; // until the result closes: a double click must not pay twice
        var paid = new SimpleRewardListConfig();
        // The price is noted and paid before the level rises, because it grows with the level: if
        // the first level costs 100, the same property would give 200 after the upgrade.
        paid.addResource(instance.smithUpgradeCostType, instance.smithUpgradeCost);
        educationData.costResource(instance.smithUpgradeCostType, instance.smithUpgradeCost);
        educationData.upgradeEquipmentSmith(instance);
        // Spares reads the slots only while the loop runs, so matObjs must still belong to the
        // level just paid for. Reload replaces the slots and therefore has to wait until the loop
        // is over.
        foreach (var spare in Spares)
        {
            // Books each spare by the id of its kind with a count of 1, so the record doesn't
            // depend on the piece that is removed next.
            paid.add(new SimpleRewardConfig(SimpleRewardType.Equipment, spare.config.id, 1));
            educationData.removeEquipmentInstance(spare);
        }

        // Booked in one go after the loop, when the list holds the ore and all the spares.
        educationData.addEquipmentSmithCost(instance, paid);
        Reload();
        PopupManager.Instance.ShowWindow(new EquipmentSmithResultWindow(instance, () => Touchable = true));
    }

    /// <summary>
    /// The selection window gets all slots, to leave out spares chosen elsewhere. A choice changes
    /// neither the level nor the price, so redrawing the materials afterwards is enough.
    /// </summary>
    private void onClickMaterialList(EquipmentSmithMatObject slot) =>
        PopupManager.Instance.ShowWindow(new EquipmentSmithSelectMaterialWindow(instance, slot, matObjs, reloadMaterialView));

    private void resetBtnEvent()
    {
        var reset = new EquipmentResetWindow(instance);
        PopupManager.Instance.ShowWindow(reset);
        reset.ShowSmithPage();
    }
}
