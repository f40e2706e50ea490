/*
 * Gives the first reward; List must have at least one entry.
 */
namespace Game.Data;

partial class RewardConfig
{
    public ObjectKeyCount FirstReward => List[0];
}
