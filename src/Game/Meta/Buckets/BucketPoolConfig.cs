namespace Game.Meta;

/// <summary>A group of rewards in a bucket.</summary>
public sealed partial class BucketPoolConfig : RewardPoolConfig
{
    [Read] public List<int> avatar { get; private set; } = [];

    /// <summary>The rewards to pick from. Fixed rewards are left out: they only describe the bucket.</summary>
    public IEnumerable<SimpleRewardConfig> Candidates => type switch
    {
        BucketPoolType.Equipment =>
            from piece in EquipmentDataHandler.Instance.configRoot.configList
            where quality.Contains(piece.quality.id) && equipmentType.Contains(piece.type)
            select new SimpleRewardConfig(SimpleRewardType.Equipment, piece.id, 1),
        BucketPoolType.Avatar => avatar.Select(static id => new SimpleRewardConfig(SimpleRewardType.Avatar, id, 1)),
        _ => [],
    };
}

public static class BucketPoolType
{
    public const string Normal = "normal";
    public const string Equipment = "equipment";
    public const string Avatar = "avatar";
}
