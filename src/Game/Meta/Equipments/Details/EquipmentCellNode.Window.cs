namespace EquipmentUI;

/// <summary>In the item window's list a cell wears a ring while its piece is the chosen one.</summary>
public partial class EquipmentCellNode
{
    /// <summary>Set after every reload, which ends the cell's listening.</summary>
    public EquipmentWindow? equipWindow
    {
        get;
        set
        {
            field = value;
            Scope.Fresh(nameof(equipWindow)).Listen(value, it => it.selectedEquipChangeEvent += reloadSelected);
            reloadSelected();
        }
    }

    public void reloadSelected() => Selected = equipWindow != null && equipWindow.selectedEquipment == equipmentInstance;
}
