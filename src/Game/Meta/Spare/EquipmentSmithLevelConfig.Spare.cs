/*
 * Leaves ability levels practically unlimited; adding 1 to this limit would overflow.
 */
namespace Game.Meta;

partial class EquipmentSmithLevelConfig
{
    public int abilityMaxLevel => int.MaxValue;
}
