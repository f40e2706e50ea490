/*
 * Fills one requirement with spares. matInses holds the candidates found when the window opens,
 * ShowTab narrows them to showMatInses, and ReloadList draws these with their marks and the count.
 * Clicks change matObj itself, which the smithy also holds, so leaving the window undoes nothing.
 * The smithy's callback then redraws its materials.
 */
using System.Globalization;
using EquipmentUI;

namespace Game.Meta;

/// <summary>The player chooses the spares for one requirement of a smith level. Each choice applies at once.</summary>
/// <param name="matObjs">All requirements of that level: spares chosen for another one are not offered.</param>
public sealed class EquipmentSmithSelectMaterialWindow(
    EquipmentInstance instance, EquipmentSmithMatObject matObj, List<EquipmentSmithMatObject> matObjs, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentSmithSelectMaterialMainNode, EquipmentSmithSelectMaterialNode>(callBack)
{
    private const string Lacking = "#fc4d3a";

    /// <summary>
    /// Gear is sorted into tabs by config.type, weapons by config.weaponType; ShowTab has to
    /// compare with the matching one.
    /// </summary>
    private static readonly int[] equipCategories = [Equipment.Armor, Equipment.Helmet, Equipment.Wrist, Equipment.Boot];
    private static readonly int[] weaponCategories =
        [WeaponCategory.Blade, WeaponCategory.Sword, WeaponCategory.Fist, WeaponCategory.Stick];

    private List<EquipmentInstance> matInses = [], showMatInses = [];
    private int? chosenTab;

    private bool IsGear => instance.config.isAcc;

    protected override void OnInit()
    {
        base.OnInit();
        // Keeps the order of CheapestFirst, on which selectBtnEvent relies when it fills the
        // requirement.
        matInses = [.. matObj.CheapestFirst().Where(spare => !checkOtherMatObjsContainInstance(spare))];
        viewNode.list.MakeVirtual();
        viewNode.isEmpty.SelectedIndex = matInses.Count == 0 ? 1 : 0;
        viewNode.emptyLabel.Text = NothingFits();
        // Self and Wt already fix the type of the pieces, so the tabs serve only the remaining
        // kind, which takes any weapon or any gear.
        viewNode.showTypePage.SelectedIndex =
            matObj.mcon.type is EquipmentSmithUpgradeMaterial.Self or EquipmentSmithUpgradeMaterial.Wt ? 0 : 1;
        // The same test as in onClickConfirmBtn, so that the text of the button agrees with what a
        // click does.
        viewNode.btn.Text = LocalizedUtils.StringForKey(matObj.insts.Count > 0 ? "确定" : "前往获得");
        viewNode.btn.Clicked.Add(onClickConfirmBtn);
        viewNode.selectBtn.Clicked.Add(selectBtnEvent);
        ShowTab(null);
    }

    /// <summary>
    /// Without this, one piece could stand for two requirements of the level. The slot of this
    /// window is skipped, or its own chosen spares would vanish from the list and could no longer
    /// be dropped.
    /// </summary>
    private bool checkOtherMatObjsContainInstance(EquipmentInstance spare) =>
        matObjs.Exists(slot => slot != matObj && slot.materialList.Contains(spare));

    /// <param name="tab">The tab to show; null shows all pieces.</param>
    private void ShowTab(int? tab)
    {
        chosenTab = tab;
        showMatInses = matInses.FindAll(spare => tab == null || tab == (IsGear ? spare.config.type : spare.config.weaponType));
        viewNode.typeList.Fill(IsGear ? equipCategories : weaponCategories, (EquipmentMaterialTypeBtn button, int category) =>
        {
            button.Text =
                IsGear ? Equipment.GetNameById(category) : WeaponCategory.GetNameById(category) + LocalizedUtils.StringForKey("类型");
            button.Selected = category == tab;
            // A click on the chosen tab clears the choice: with Sword chosen, Sword leads to null
            // and shows all pieces, while Blade switches to Blade.
            button.Scope.On(button.Clicked, () => ShowTab(category == chosenTab ? null : category));
        });
        ReloadList();
    }

    private void ReloadList()
    {
        viewNode.list.Fill(showMatInses, (EquipmentMaterialCellNode cell, EquipmentInstance spare) =>
            cell.Offer(spare, matObj.materialList.Contains(spare), onClickListItem));
        reloadMaterialCount();
    }

    private void reloadMaterialCount()
    {
        var chosen = matObj.isFull
            ? matObj.selectCount.ToString(CultureInfo.InvariantCulture)
            : IntConvert.colorString(matObj.selectCount, Lacking);
        viewNode.descLabel.Text = LocalizedUtils.Format("已选中（{0}/{1})", chosen, matObj.needCount);

        // Counts pieces, not reasons: a chosen spare that has hasEdu set and is also a copy of the
        // smithed piece adds 1, not 2.
        var precious = matObj.materialList.Count(spare => spare.hasEdu || spare.config.id == instance.config.id);
        viewNode.textLabel.Text = LocalizedUtils.Format(
            IsGear ? "其中包括{0}个已养成防具/同类防具/本体" : "其中包括{0}个已养成武器/同类武器/本体", IntConvert.colorString(precious));
    }

    private string NothingFits()
    {
        var kind = SmithyText.KindOf(matObj.mcon, instance);
        var wanted = StringConvert.colorString(kind);
        // Leaves out both -1, which stands for any level, and 0. The phrase grows from the inside
        // out: first the kind, then the smith level before it, then the stars in front of both.
        if (matObj.mcon.smithLevel > 0)
            wanted = LocalizedUtils.Format(
                "锻造达到{0}的{1}", StringConvert.colorString(LocalizedUtils.Format("{0}阶", matObj.mcon.smithLevel)), wanted);
        if (SmithyText.StarsOf(matObj.mcon) is { } stars)
            wanted = LocalizedUtils.Format("{0}的{1}", StringConvert.colorString(LocalizedUtils.Format("初始为{0}", stars)), wanted);
        // A requirement with a smith level advises collecting and smithing; the others only advise
        // collecting.
        return matObj.mcon.smithLevel > 0
            ? LocalizedUtils.Format("暂无{0}作为材料，先去多多收集和锻造{1}吧", wanted, kind)
            : LocalizedUtils.Format("暂无{0}作为材料，先去藏宝阁多多收集吧", wanted);
    }

    private void onClickListItem(EquipmentInstance spare)
    {
        // Dropping a spare needs no check or question; only choosing one can be refused.
        if (matObj.materialList.Contains(spare))
            matObj.Drop(spare);
        else if (!PieceTexts.Refuses(matObj.RefusalOf(spare)))
        {
            educationNode.AskForPresetPiece(spare, () =>
            {
                // Choosing waits for this callback, which therefore redraws the list itself
                // instead of relying on the call at the end of the method.
                matObj.Choose(spare);
                ReloadList();
            });
        }

        ReloadList();
    }

    private void selectBtnEvent()
    {
        // Takes only from the pieces on the shown tab, the cheapest first, and passes over those
        // that IsToSpare rejects.
        matObj.FillFrom(showMatInses.Where(educationData.IsToSpare));
        ReloadList();
    }

    private void onClickConfirmBtn()
    {
        // The choice is already in matObj, so confirming only saves the equipment and closes the
        // window.
        if (matObj.insts.Count > 0)
        {
            educationData.saveEquipment();
            CloseBtnEvent();
        }
        else
        {
            educationNode.LeaveForStore(StoreUI.StoreMainNode.ChestPageIndex);
        }
    }
}
