/*
 * Shows one slot's equipment kinds, grouped by quality. The window calls reload once, when the
 * page is first opened; from then on each tab change runs onTabChanged, which rebuilds the groups
 * from the player's data and refills the list.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The handbook: every kind of equipment for one slot, owned or not, most stars first.</summary>
public partial class EquipHandbookNode
{
    private EducationNode educationNode = null!;

    public void reload(EducationNode educationNode)
    {
        this.educationNode = educationNode;
        equipType.Changed.Add(onTabChanged);
        // Changed reports later switches only, so the first tab is filled by hand.
        onTabChanged();
    }

    private void onTabChanged()
    {
        var type = EquipCheckNode.EquipTypeDictByController.GetValueOrDefault(equipType.SelectedPage!);
        var groups =
            from kind in educationNode.mainData.equipmentDataRoot.dataList
            where kind.config.type == type && kind.config.quality.id >= EquipmentQuality.Q1
            orderby kind.id
            group kind by kind.config.quality.id into kinds
            orderby kinds.Key descending
            select (LocalizedUtils.Format("{0}星{1}", kinds.Key + 1, Equipment.GetNameById(type)), kinds.AsEnumerable());
        // Each cell listens for its own kind being obtained, so the list needs no refill for that.
        list.FillShelves(EquipHandbookTitleLabel.URL, groups, static (EquipHandbookCellNode cell, EquipmentData kind) => cell.reload(kind));
        list.Scroll!.PosY = 0;
    }
}
