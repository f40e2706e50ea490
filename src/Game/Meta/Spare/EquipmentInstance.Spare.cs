/*
 * Raises current health by the smithing rate: 200 at 0.1 gives 220.
 */
namespace Game.Meta;

partial class EquipmentInstance
{
    public double currentHealthWithSmith => currentHealth * (1 + SmithRate);
}
