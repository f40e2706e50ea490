namespace Game.Meta;

/// <summary>All buckets, and the looks of their categories.</summary>
public sealed partial class BucketConfigRoot : SimpleConfigRoot<BucketConfig>
{
    [Read("category")] public Dictionary<int, BucketCategoryConfig> categories { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        configList.ForEach(bucket => bucket.reload(this));
    }
}

/// <summary>Has the same fields as a chest's category, but its type is one of <see cref="BucketCategoryType"/>.</summary>
public sealed class BucketCategoryConfig : ChestCategoryConfig;

/// <summary>How a reward cell draws a bucket.</summary>
public static class BucketCategoryType
{
    public const string Normal = "normal";
    public const string Equipment = "equipment";
    public const string Chip = "chip";
    public const string Avatar = "avatar";
}
