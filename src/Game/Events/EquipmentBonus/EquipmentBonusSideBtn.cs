namespace EducationUI;

/// <summary>Leads from the main screen to the equipment bonus.</summary>
public partial class EquipmentBonusSideBtn : BonusSideButton
{
    protected override IBonusLadder Bonus => educationData.equipmentBonusDataRoot;

    protected override string redPointKey => RedPointKey.EquipmentBonus;

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new EquipmentBonusWindow());
}
