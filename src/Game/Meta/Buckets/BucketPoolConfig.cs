namespace Game.Meta;

/// <summary>A group of the things that a bucket offers.</summary>
public sealed class BucketPoolConfig : RewardPoolConfig
{
    public List<int> avatar { get; private set; } = [];

    /// <summary>What the player can pick of it. Fixed rewards only describe a bucket, and are not offered.</summary>
    public IEnumerable<SimpleRewardConfig> Candidates => type switch
    {
        BucketPoolType.Equipment =>
            from piece in EquipmentDataHandler.Instance.configRoot.configList
            where quality.Contains(piece.quality.id) && equipmentType.Contains(piece.type)
            select new SimpleRewardConfig(SimpleRewardType.Equipment, piece.id, 1),
        BucketPoolType.Avatar => avatar.Select(static id => new SimpleRewardConfig(SimpleRewardType.Avatar, id, 1)),
        _ => [],
    };

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        avatar = parameters.intListValue("avatar");
    }
}

public static class BucketPoolType
{
    public const string Normal = "normal";
    public const string Equipment = "equipment";
    public const string Avatar = "avatar";
}
