namespace Game.Meta;

/// <summary>Common base of the pools of chests and buckets: fixed rewards, or equipment by type and stars.</summary>
public abstract partial class RewardPoolConfig : NSConfigObject, IWeightObject
{
    private string? ownDesc;

    /// <summary>The pool's chance is its share of the rates of all pools.</summary>
    [Read] public double rate { get; set; }

    public int weight => (int)(rate * 10000);

    [Read] public string type { get; private set; } = ChestPoolType.Normal;

    /// <summary>The equipment types, see <see cref="Equipment"/>.</summary>
    [Read] public List<int> equipmentType { get; private set; } = [];

    /// <summary>The ids of <see cref="EquipmentQuality"/>: 0 is one star.</summary>
    [Read] public List<int> quality { get; private set; } = [];

    /// <summary>Ids of <see cref="WeaponCategory"/>; empty for any.</summary>
    [Read] public List<int> weaponType { get; private set; } = [];

    /// <summary>The number of pieces for each draw.</summary>
    [Read] public int count { get; private set; }

    /// <summary>Empty for types without fixed rewards.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public string desc => ownDesc ?? (IsNamedByReward && reward.FirstOrDefault() is { rewardType: SimpleRewardType.Resource } first
        ? LocalizedUtils.Format("{0}x{1}", Resource.getResourceName(first.rewardId), first.count)
        : "");

    protected virtual bool HasReward => type == ChestPoolType.Normal;

    protected virtual bool IsNamedByReward => HasReward;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        ownDesc = parameters.stringValue("desc", null);
        if (HasReward)
            reward = parameters.objectValueByDict<SimpleRewardListConfig>("reward");
    }
}
