/*
 * Drops a key from both reward dictionaries together, so they stay in step.
 */
namespace Game.Meta;

partial class BucketData
{
    public void removeReward(string key)
    {
        rewards.Remove(key);
        rewardObjs.Remove(key);
    }
}
