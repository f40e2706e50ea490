namespace Game.Meta;

/// <summary>What the player has picked from a bucket. Features store their choice under a key of their own.</summary>
public sealed partial class BucketData : UnitSimpleData<BucketConfig>
{
    public Dictionary<string, SimpleRewardListConfig> rewards { get; } = [];

    public string name => LocalizedUtils.StringForKey(config.name);

    public string desc => LocalizedUtils.StringForKey(config.desc);

    private Dictionary<string, object?> rewardObjs { get; } = [];

    public SimpleRewardListConfig? getReward(string key) => rewards.GetValueOrDefault(key);

    public void setReward(string key, SimpleRewardListConfig con)
    {
        rewards[key] = con;

        // Saved data can contain each reward only once, so repeated picks are added up.
        var merged = con.deepCopy();
        merged.merge(mergeEquip: true);
        rewardObjs[key] = merged.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        foreach (var (key, saved) in parameters?.GetValueOrDefault("rs") as Dictionary<string, object?> ?? [])
            setReward(key, new SimpleRewardListConfig(saved));
    }

    protected override void updateValue()
    {
        base.updateValue();
        cacheData["rs"] = rewardObjs;
    }
}

public sealed class BucketDataRoot : SimpleDataRoot<BucketConfig, BucketData, BucketConfigRoot>;
