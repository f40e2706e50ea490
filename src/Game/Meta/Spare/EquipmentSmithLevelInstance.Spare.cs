/*
 * Reaches the maximum by passing a rate of 1 to setRate.
 */
namespace Game.Meta;

partial class EquipmentSmithLevelInstance
{
    public void setValToMax() => setRate(byDefault: true, 1);
}
