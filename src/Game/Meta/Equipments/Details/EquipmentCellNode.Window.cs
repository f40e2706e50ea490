namespace EquipmentUI;

/// <summary>In the item window's list, the cell of the chosen piece wears a ring.</summary>
public partial class EquipmentCellNode
{
    /// <summary>Set this after each reload, because a reload removes the cell's listeners.</summary>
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
