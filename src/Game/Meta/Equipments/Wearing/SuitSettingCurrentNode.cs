using EducationUI;

namespace EquipmentUI;

/// <summary>The loadout's equipment in the slots that a preset saves.</summary>
public partial class SuitSettingCurrentNode
{
    public void reload(EducationNode educationNode, HeroSuitData suitData) =>
        slotNodeList.Fill(EquipmentSlot.EquipSlotList, (HeroEquipSlotNode slot, int slotId) =>
        {
            slot.start(educationNode, suitData, slotId);
            slot.Clicked.Add(slot.OpenWindow);
        });
}
