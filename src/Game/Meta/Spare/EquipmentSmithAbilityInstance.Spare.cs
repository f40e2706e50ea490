/*
 * Describes the given level's range, or the current level's if null.
 */
namespace Game.Meta;

partial class EquipmentSmithAbilityInstance
{
    public string getDescWithOriginRange(int? lv = null) => localizedDesc + getOriginRangeDescByCon(lv ?? level);
}
