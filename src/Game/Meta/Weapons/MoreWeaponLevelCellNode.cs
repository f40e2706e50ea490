using EducationUI;

namespace EquipmentUI;

/// <summary>The row below the weapon types. It appears once the player has had a weapon of each type.</summary>
public partial class MoreWeaponLevelCellNode
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.Listen(educationNode.mainData, it => it.weaponNewStatusChangeEvent += _ => reloadVisible(it));
        reloadVisible(educationNode.mainData);
    }

    private void reloadVisible(EducationData hub) =>
        Visible = hub.weaponDataRoot!.dataList.TrueForAll(static weapon => weapon.config.hide
            || weapon.newStatus != WeaponDataStatus.Locked);
}
