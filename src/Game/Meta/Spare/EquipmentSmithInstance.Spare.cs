/*
 * Takes a cost off by replacing totalCost with getDeltaReward's result.
 */
namespace Game.Meta;

partial class EquipmentSmithInstance
{
    public void removeCost(SimpleRewardListConfig cost) => totalCost = totalCost.getDeltaReward(cost);
}
