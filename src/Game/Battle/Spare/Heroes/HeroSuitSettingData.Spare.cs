/*
 * Renames a suit, reporting false when the name is unchanged, and checks whether an equipment
 * belongs to it.
 */
namespace Game.Battle;

partial class HeroSuitSettingData
{
    public bool modifyName(string name)
    {
        if (name == modifiedName)
            return false;

        modifiedName = name;
        return true;
    }

    public bool containsEquip(EquipmentInstance? instance) => instance != null && equipments.ContainsValue(instance);
}
