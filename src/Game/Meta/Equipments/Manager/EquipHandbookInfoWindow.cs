using EquipmentUI;

namespace Game.Meta;

/// <summary>What a kind of equipment does, whether the player ever had one, and his mark for a favourite.</summary>
public sealed class EquipHandbookInfoWindow(EquipmentData equipmentData) : PopupWindow<EquipHandbookInfoMainNode, EquipHandbookInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.itemNode.reload(equipmentData);
        viewNode.detailNode.reload(educationNode, new SimpleRewardConfig(SimpleRewardType.Equipment, equipmentData.id, 1));
        viewNode.nameLabel.Text = viewNode.detailNode.objName;
        viewNode.obtained.SelectedIndex = equipmentData.obtained ? 1 : 0;
        viewNode.favorBtn.Selected = equipmentData.favor;
        viewNode.favorBtn.Clicked.Add(() =>
        {
            educationData.setEquipmentFavor(equipmentData, !equipmentData.favor);
            viewNode.favorBtn.Selected = equipmentData.favor;
        });
    }
}
