/*
 * Finds the vanity in a weapon type's slot, or null when that type has no entry.
 */
namespace Game.Battle;

partial class HeroData
{
    public VanityData? getEquipedVanity(int weaponType, int slotId) => vanities.GetValueOrDefault(weaponType)?.getVanity(slotId);
}
