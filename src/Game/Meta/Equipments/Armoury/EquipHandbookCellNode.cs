namespace EquipmentUI;

/// <summary>A kind of equipment in the handbook: dark until the player has had one.</summary>
public partial class EquipHandbookCellNode
{
    public void reload(EquipmentData equipmentData)
    {
        Scope.Renew();
        iconNode.reload(equipmentData);
        nameLabel.Text = equipmentData.name;
        showMask.SelectedIndex = equipmentData.obtained ? 0 : 1;
        Scope.Listen(equipmentData, it => it.obtainedEvent += () => showMask.SelectedIndex = 0);
        Scope.On(Clicked, () => PopupManager.Instance.ShowWindow(new EquipHandbookInfoWindow(equipmentData)));
    }
}
