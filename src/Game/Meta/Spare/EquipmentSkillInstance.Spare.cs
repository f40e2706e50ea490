/*
 * Asks the equipment for this skill's smithing rate by its order.
 */
namespace Game.Meta;

partial class EquipmentSkillInstance
{
    public double dotRateBySmith => instance.getDotRateBySmith(order);
}
