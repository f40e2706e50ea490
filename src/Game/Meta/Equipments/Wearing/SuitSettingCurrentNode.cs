using EducationUI;

namespace EquipmentUI;

/// <summary>What a loadout holds in the slots that presets remember.</summary>
public partial class SuitSettingCurrentNode
{
    public void reload(EducationNode educationNode, HeroSuitData suitData) =>
        slotNodeList.Fill(EquipmentSlot.EquipSlotList, (HeroEquipSlotNode slot, int slotId) =>
        {
            slot.start(educationNode, suitData, slotId);
            slot.Clicked.Add(slot.OpenWindow);
        });
}
