namespace Game.Meta;

/// <summary>What a pool of a chest and a pool of a bucket have in common: fixed rewards, or equipment by kind and stars.</summary>
public abstract class RewardPoolConfig : NSConfigObject, IWeightObject
{
    private string? ownDesc;

    /// <summary>Its chance is its share of the rates of all pools.</summary>
    public double rate { get; set; }

    public int weight => (int)(rate * 10000);

    public string type { get; private set; } = ChestPoolType.Normal;

    /// <summary>Kinds of <see cref="Equipment"/>.</summary>
    public List<int> equipmentType { get; private set; } = [];

    /// <summary>One star is 0.</summary>
    public List<int> quality { get; private set; } = [];

    /// <summary>Ids of <see cref="WeaponCategory"/>; empty for any.</summary>
    public List<int> weaponType { get; private set; } = [];

    /// <summary>Pieces for each draw.</summary>
    public int count { get; private set; }

    /// <summary>Empty for the types that have none.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public string desc => ownDesc ?? (IsNamedByReward && reward.FirstOrDefault() is { rewardType: SimpleRewardType.Resource } first
        ? LocalizedUtils.Format("{0}x{1}", Resource.getResourceName(first.rewardId), first.count)
        : "");

    protected virtual bool HasReward => type == ChestPoolType.Normal;

    protected virtual bool IsNamedByReward => HasReward;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.doubleValue("rate");
        type = parameters.stringValue("type", ChestPoolType.Normal)!;
        equipmentType = parameters.intListValue("equipmentType");
        quality = parameters.intListValue("quality");
        weaponType = parameters.intListValue("weaponType");
        count = parameters.intValue("count");
        ownDesc = parameters.stringValue("desc", null);
        if (HasReward)
            reward = parameters.objectValueByDict<SimpleRewardListConfig>("reward");
    }
}
