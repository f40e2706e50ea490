/*
 * Saves a reward list in its cache form; an empty one also removes what the key held before.
 */
namespace Game.Core;

public static partial class DictionaryConvert
{
    /// <summary>An empty list is not stored.</summary>
    public static void setReward(this Dictionary<string, object?> parameters, string key, SimpleRewardListConfig list)
    {
        if (list.count > 0)
            parameters[key] = list.toCacheData();
        else
            parameters.Remove(key);
    }
}
