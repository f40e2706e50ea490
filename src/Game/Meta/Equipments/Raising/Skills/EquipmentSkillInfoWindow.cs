using EquipmentUI;

namespace Game.Meta;

/// <summary>The skills of a piece, or of a kind of equipment, level by level.</summary>
public sealed class EquipmentSkillInfoWindow(EquipmentData equipmentData)
    : PopupWindow<EquipmentSkillInfoMainNode, EquipmentSkillInfoNode>
{
    private readonly EquipmentInstance? instance;

    public EquipmentSkillInfoWindow(EquipmentInstance instance) : this(instance.equipmentData!) => this.instance = instance;

    protected override void OnInit()
    {
        base.OnInit();
        if (instance == null)
            viewNode.weaponIconNode.reload(equipmentData);
        else
            viewNode.weaponIconNode.reload(instance);
        viewNode.weaponIconNode.hideLevelLabel.SelectedIndex = 1;
        viewNode.nameLabel.Text = equipmentData.name;

        var skills = instance == null
            ? educationData.getEquipmentISkill(equipmentData).ConvertAll(SkillSheet.Of)
            : educationData.getEquipmentISkill(instance).ConvertAll(SkillSheet.Of);
        viewNode.equipType.SelectedPage = equipmentData.config.isWeapon ? "weapon" : "armor";
        if (equipmentData.config.isWeapon)
            viewNode.equipSkillNode1.reload(skills);
        else
            viewNode.equipSkillNode2.reload(skills);
    }
}
