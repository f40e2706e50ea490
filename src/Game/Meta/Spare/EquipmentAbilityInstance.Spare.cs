/*
 * Asks the equipment for this ability's smithing rate by its order.
 */
namespace Game.Meta;

partial class EquipmentAbilityInstance
{
    public float jgAttackRateBySmith => (float)instance.getJGAttackRateBySmith(order);
}
