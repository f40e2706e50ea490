namespace Game.Meta;

/// <summary>All buckets, and what their families look like.</summary>
public sealed class BucketConfigRoot : SimpleConfigRoot<BucketConfig>
{
    public Dictionary<int, BucketCategoryConfig> categories { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        categories = parameters.objectDictValueByDict<BucketCategoryConfig>("category");
        base.initializeByParameters(parameters);
        configList.ForEach(bucket => bucket.reload(this));
    }
}

/// <summary>Has the fields of a chest's category; its type is one of <see cref="BucketCategoryType"/>.</summary>
public sealed class BucketCategoryConfig : ChestCategoryConfig;

/// <summary>How a reward cell draws a bucket.</summary>
public static class BucketCategoryType
{
    public const string Normal = "normal";
    public const string Equipment = "equipment";
    public const string Chip = "chip";
    public const string Avatar = "avatar";
}
