using EducationUI;

namespace EquipmentUI;

/// <summary>The result of a merge: the first new piece, with the number of all.</summary>
public partial class EquipmentMergeResultNode
{
    public void reload(EducationNode educationNode, List<EquipmentInstance> instances, Action? callBack)
    {
        Scope.Renew(educationNode);
        var first = instances[0];
        var made = new SimpleRewardConfig(SimpleRewardType.Equipment, first.config.id, instances.Count) { rewardInstance = first };
        weaponIconNode.reload(made);
        infoNode.reload(educationNode, made);
        nameLabel.Text = instances.Count > 1 ? $"{first.name} x{instances.Count}" : first.name;
        Scope.On(btn.Clicked, () => callBack?.Invoke());
    }
}
