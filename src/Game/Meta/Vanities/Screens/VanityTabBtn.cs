/*
 * Fills the two kinds of tabs in the wardrobe, by slot and by weapon type. Each binds its red
 * point to the key that VanityBadges made for it; the slot's tab also recounts its costumes
 * whenever one is gained or lost.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The tab of a slot, with how many of its costumes the player owns.</summary>
public partial class VanityTabBtn
{
    public void reload(EducationNode educationNode, WeaponCategory weaponCategory, EquipmentSlot slot)
    {
        Scope.Renew(educationNode);
        // Both keys must exist, or this throws; VanityNode takes them from the same dictionary.
        var costumes = educationNode.mainData.vanityDataRoot!.classfiedDatas[weaponCategory.id][slot.id];
        Text = LocalizedUtils.StringForKey(slot.name);
        Scope.BindBadge(VanityBadges.TabKey(weaponCategory.id, slot.id), isRedPoint);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.gainVanityEvent += _ => reloadCountLabel();
            it.removeVanityEvent += _ => reloadCountLabel();
        });
        reloadCountLabel();

        // Owned out of all, such as (2/5).
        void reloadCountLabel() => countLabel.Text = $"({costumes.Count(static costume => costume.alreadyOwned)}/{costumes.Count})";
    }
}

/// <summary>The tab of a weapon type.</summary>
public partial class VanityTabBtn2
{
    public void reload(EducationNode educationNode, WeaponCategory weaponCategory)
    {
        Scope.Renew(educationNode);
        // Pages count from 0 and ids from 1.
        weaponType.SelectedIndex = weaponCategory.id - 1;
        Scope.BindBadge(VanityBadges.TabKey(weaponCategory.id), isRedPoint);
    }
}
