/*
 * Gives the first cost; List must not be empty, or the index throws.
 */
namespace Game.Data;

partial class CostConfig
{
    public ObjectKeyCount FirstCost => List[0];
}
