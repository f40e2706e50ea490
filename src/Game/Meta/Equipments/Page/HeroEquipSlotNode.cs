/*
 * Shows one slot in one of two modes, a loadout or a preset, depending on which start is called.
 * Both go through Begin, which renews the scope and so drops the handlers of the earlier mode;
 * then they store their source, set the other to null, listen and draw the current piece.
 * OpenWindow relies on one source being set, so a start must come before it.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>One slot of a loadout or of a preset, with the piece that it holds.</summary>
public partial class HeroEquipSlotNode
{
    private EducationNode educationNode = null!;

    public EquipmentInstance? equipmentInstance { get; private set; }

    public HeroSuitData? suitData { get; private set; }

    public HeroSuitSettingData? suitSettingData { get; private set; }

    public int slotId { get; private set; }

    public void start(EducationNode educationNode, HeroSuitData suitData, int slotId)
    {
        Begin(educationNode, slotId);
        (this.suitData, suitSettingData) = (suitData, null);
        Scope.Listen(educationNode.mainData, it =>
        {
            // Here suitData and slotId are the parameters, while equipmentInstance is read when
            // the event comes. If B replaces A and B is reported first, the removal of A no longer
            // matches and B stays.
            it.equipEquipmentToSuitAction += (suit, piece) => ShowIf(suit == suitData && piece.slotId == slotId, piece);
            it.unequipEquipmentFromSuitAction += (_, piece) => ShowIf(piece == equipmentInstance, null);
        });
        reloadEquipmentInstance(suitData.getInstance(slotId));
    }

    public void start(EducationNode educationNode, HeroSuitSettingData suitSettingData, int slotId)
    {
        Begin(educationNode, slotId);
        (suitData, this.suitSettingData) = (null, suitSettingData);
        Scope.Listen(educationNode.mainData, it =>
        {
            // The preset is asked which piece it has in this slot, so it must already hold the
            // piece when the event is raised.
            it.equipEquipmentToSuitSettingAction += (preset, piece) =>
                ShowIf(preset == suitSettingData && piece == preset.getInstance(slotId), piece);
            // Comparing the preset as well keeps the piece here when another preset drops the same
            // one.
            it.unequipEquipmentFromSuitSettingAction += (preset, piece) =>
                ShowIf(preset == suitSettingData && piece == equipmentInstance, null);
        });
        reloadEquipmentInstance(suitSettingData.getInstance(slotId));
    }

    /// <summary>Shows the piece. Its cell follows level, stars and smithing by itself.</summary>
    public void reloadEquipmentInstance(EquipmentInstance? instance)
    {
        equipmentInstance = instance;
        status.SelectedPage = instance == null ? "NO" : "YES";
        equipmentNode.reload(educationNode, instance);
    }

    /// <summary>Opens the window where the player chooses the piece for this slot.</summary>
    public void OpenWindow() => PopupManager.Instance.ShowWindow(
        suitSettingData != null ? new EquipmentWindow(suitSettingData, slotId) : new EquipmentWindow(suitData!, slotId));

    private void Begin(EducationNode educationNode, int slotId)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.slotId) = (educationNode, slotId);
        iconStatus.SelectedIndex = slotId;
    }

    private void ShowIf(bool isConcerned, EquipmentInstance? piece)
    {
        if (isConcerned)
            reloadEquipmentInstance(piece);
    }
}
