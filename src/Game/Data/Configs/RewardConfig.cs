/*
 * Gives the first reward; List must not be empty, or the index throws.
 */
namespace Game.Data.Configs;

partial class RewardConfig
{
    public ObjectKeyCount FirstReward => List[0];
}
