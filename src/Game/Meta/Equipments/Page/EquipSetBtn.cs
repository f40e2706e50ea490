/*
 * Ties a button to one loadout: reload hides it if there is none, otherwise binds its badge and
 * draws the weapon icon, again after each equipment change.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The button of one loadout, with its weapon and its badge.</summary>
public partial class EquipSetBtn
{
    public void reload(EducationNode educationNode, HeroSuitData? suitData)
    {
        Scope.Renew(educationNode);
        Visible = suitData != null;
        if (suitData == null)
            return;

        Scope.BindBadge(RedPointKey.Suit + suitData.id, redPointStatus);
        // Changes to other loadouts redraw it too, harmlessly, since ShowWeapon reads its own
        // suitData.
        Scope.Listen(educationNode.mainData, it =>
        {
            it.equipEquipmentToSuitAction += (_, _) => ShowWeapon();
            it.unequipEquipmentFromSuitAction += (_, _) => ShowWeapon();
        });
        ShowWeapon();

        void ShowWeapon() => Icon = suitData.weapon?.config.url ?? "ui://CommonUI/FistIcon";
    }
}
