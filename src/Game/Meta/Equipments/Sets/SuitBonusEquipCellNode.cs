/*
 * Shows one member of a set inside SuitBonusCellNode, which decides whether it counts as worn, and
 * opens a window for it on a click.
 */
namespace EquipmentUI;

/// <summary>One piece of a set, shaded unless the hero wears it.</summary>
public partial class SuitBonusEquipCellNode
{
    private EquipmentData kind = null!;

    protected override void OnCreated() => Clicked.Add(onClickIcon);

    public void reload(EquipmentData kind, bool isWorn)
    {
        this.kind = kind;
        iconNode.reload(kind);
        showMask.SelectedIndex = isWorn ? 0 : 1;
        hasOwned.SelectedIndex = kind.instanceCount > 0 ? 1 : 0;
    }

    /// <summary>
    /// The count is read at the click, so the choice of window also follows changes since the last
    /// reload.
    /// </summary>
    private void onClickIcon() => PopupManager.Instance.ShowWindow(
        kind.instanceCount > 0 ? new EquipmentWindow(kind) : new EquipHandbookInfoWindow(kind));
}
