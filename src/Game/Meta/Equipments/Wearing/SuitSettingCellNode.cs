/*
 * Shows one preset of a loadout and keeps its load button in step with both. OnCreated wires the
 * three buttons, whose handlers read the fields that reload sets, so reload has to run before a
 * click. Saving and clearing go through the game data, whose equip and unequip events come back
 * here and decide anew whether the preset can be loaded.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>One preset. The player fills it slot by slot or from the loadout, clears it, or puts it on.</summary>
public partial class SuitSettingCellNode
{
    private EducationNode educationNode = null!;
    private HeroSuitData suitData = null!;
    private HeroSuitSettingData suitSettingData = null!;

    public bool isEmpty => !EquipmentSlot.EquipSlotList.Any(suitSettingData.existInstance);

    /// <summary>
    /// Two empty slots count as equal, so a preset without pieces matches a loadout that wears
    /// nothing in these slots.
    /// </summary>
    public bool isSame => EquipmentSlot.EquipSlotList.All(slot => suitSettingData.getInstance(slot) == suitData.getInstance(slot));

    public bool canLoad => !isEmpty && !isSame;

    protected override void OnCreated()
    {
        saveBtn.Clicked.Add(onClickSaveBtn);
        loadBtn.Clicked.Add(onClickLoadBtn);
        deleteBtn.Clicked.Add(onClickDeleteBtn);
    }

    public void reload(EducationNode educationNode, HeroSuitData suitData, HeroSuitSettingData suitSettingData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.suitData, this.suitSettingData) = (educationNode, suitData, suitSettingData);
        nameLabel.Text = Markup.Escape(suitSettingData.name);
        slotNodeList.Fill(EquipmentSlot.EquipSlotList, (HeroEquipSlotNode slot, int slotId) =>
        {
            slot.start(educationNode, suitSettingData, slotId);
            slot.Clicked.Add(slot.OpenWindow);
        });
        Scope.Listen(educationNode.mainData, it =>
        {
            // The handlers ignore which loadout or preset changed and compare this cell's own pair
            // again. Replacing a preset's piece raises two events, one for the old piece and one
            // for the new.
            it.equipEquipmentToSuitAction += (_, _) => checkCanLoad();
            it.unequipEquipmentFromSuitAction += (_, _) => checkCanLoad();
            it.equipEquipmentToSuitSettingAction += (_, _) => checkCanLoad();
            it.unequipEquipmentFromSuitSettingAction += (_, _) => checkCanLoad();
        });
        checkCanLoad();
    }

    private void checkCanLoad() => loadBtn.Greyed = !canLoad;

    private void onClickSaveBtn() => educationNode.mainData.saveSuitToSuitSetting(suitData, suitSettingData);

    private void onClickLoadBtn()
    {
        if (canLoad)
        {
            educationNode.tryLoadSuitFromSuitSetting(suitData, suitSettingData);
            return;
        }

        // Emptiness is tested first, because an empty preset can also match a bare loadout.
        Toast.Show(isEmpty ? "请先设置至少一件装备，点击左侧栏位可以设置相应装备。" : "当前套装已装备");
    }

    private void onClickDeleteBtn()
    {
        if (!isEmpty)
            PopupManager.Instance.ShowWindow(
                new SimpleAlertWindow("", LocalizedUtils.StringForKey("是否要清空该套装设置?"), clearSuitSetting, null));
    }

    private void clearSuitSetting() => educationNode.mainData.clearSuitSetting(suitSettingData);
}
