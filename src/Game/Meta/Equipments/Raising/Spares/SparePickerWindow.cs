using EquipmentUI;

namespace Game.Meta;

/// <summary>
/// Base of windows that pick spares. Changes the opener's list directly, so closing the window keeps the choice.
/// </summary>
public abstract class SparePickerWindow<T, TView>(List<EquipmentInstance> materialList, Action? callBack)
    : EquipmentFamilyWindow<T, TView>(callBack) where T : UIComponent where TView : UIComponent
{
    /// <summary>All pieces in the list, worn and locked ones included.</summary>
    public List<EquipmentInstance> equipList { get; set; } = [];

    protected List<EquipmentInstance> materialList { get; } = materialList;

    protected UIList List => viewNode.GetChild<UIList>("list")!;

    /// <summary>Pieces of this kind are marked as also raising a skill; null for none.</summary>
    protected virtual EquipmentData? RaisesSkill => null;

    protected override void OnInit()
    {
        base.OnInit();
        List.MakeVirtual();
        viewNode.GetController("isEmpty")!.SelectedIndex = equipList.Count == 0 ? 1 : 0;
        viewNode.GetChild("btn")!.Clicked.Add(onClickConfirmBtn);
        ShowPicks();
        if (equipList.Count > 0)
            viewNode.Height -= List.SpareHeight();
    }

    /// <summary>Whether the spare can be added. Tells the player the reason if not.</summary>
    protected abstract bool Accepts(EquipmentInstance spare);

    protected abstract void reloadMaterialCount();

    protected abstract void onClickConfirmBtn();

    private void ShowPicks()
    {
        List.Fill(equipList, (EquipmentMaterialCellNode cell, EquipmentInstance spare) =>
        {
            cell.Offer(spare, materialList.Contains(spare), onClickListItem);
            cell.skillUp.SelectedIndex = spare.equipmentData == RaisesSkill ? 1 : 0;
        });
        reloadMaterialCount();
    }

    private void onClickListItem(EquipmentInstance spare)
    {
        if (!materialList.Remove(spare) && Accepts(spare))
        {
            educationNode.AskForPresetPiece(spare, () =>
            {
                materialList.Add(spare);
                ShowPicks();
            });
        }

        ShowPicks();
    }
}
