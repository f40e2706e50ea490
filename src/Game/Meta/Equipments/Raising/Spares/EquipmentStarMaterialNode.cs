namespace EquipmentUI;

/// <summary>A slot for a spare that a star or a skill will use up.</summary>
public partial class EquipmentStarMaterialNode
{
    private PieceHold hold = null!;

    public EquipmentInstance? equipmentInstance { get; private set; }

    /// <summary>Fills a list with <paramref name="count"/> slots; the first ones show the picked spares.</summary>
    /// <param name="canFill">Whether the player has spares for the slots; marks them with a red point.</param>
    public static void FillSlots(
        UIList list, int count, List<EquipmentInstance> picks, bool canFill, Action tap, EquipmentData? raisesSkill = null) =>
        list.Fill(Enumerable.Range(0, count).Select(picks.ElementAtOrDefault),
            (EquipmentStarMaterialNode slot, EquipmentInstance? pick) =>
        {
            slot.reload(pick);
            slot.isRedPoint.SelectedIndex = canFill ? 1 : 0;
            slot.skillUp.SelectedIndex = pick != null && pick.equipmentData == raisesSkill ? 1 : 0;
            slot.Scope.On(slot.Clicked, () =>
            {
                if (!slot.hold.IsHeld)
                    tap();
            });
        });

    public void reload(EquipmentInstance? equipmentInstance)
    {
        this.equipmentInstance = equipmentInstance;
        isEmpty.SelectedIndex = equipmentInstance == null ? 1 : 0;
        node.reload(equipmentInstance);
    }

    protected override void OnCreated() => hold = new PieceHold(this, () => equipmentInstance);
}
