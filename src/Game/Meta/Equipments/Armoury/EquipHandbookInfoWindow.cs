using EquipmentUI;

namespace Game.Meta;

/// <summary>Details of one kind of equipment: its skills, whether the player ever had one, and the favourite mark.</summary>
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
