namespace Game.Meta;

/// <summary>A reward that lets the player pick from a list. The reward's count is the number of picks.</summary>
public sealed class BucketConfig : NSConfigObject
{
    private int categoryId;

    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>The text on the icon in place of the stars.</summary>
    public string? starLabel { get; private set; }

    /// <summary>The text on the icon in place of the count.</summary>
    public string? countLabel { get; private set; }

    public BucketCategoryConfig category { get; private set; } = new();

    public int quality { get; private set; }

    public List<BucketPoolConfig> poolList { get; private set; } = [];

    /// <summary>The rewards to pick from.</summary>
    public SimpleRewardListConfig rewardList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        starLabel = parameters.stringValue("starLabel", null);
        countLabel = parameters.stringValue("countLabel", null);
        categoryId = parameters.intValue("category", 1);
        quality = parameters.intValue("quality");
        poolList = parameters.objectListValue<BucketPoolConfig>("pool");
        rewardList = [.. poolList.SelectMany(static pool => pool.Candidates)];
    }

    /// <summary>Links the bucket to its category. Called once, after all tables are read.</summary>
    public void reload(BucketConfigRoot root) => category = root.categories.GetValueOrDefault(categoryId) ?? category;

    /// <summary>A one-line description for a bucket of chips; empty for any other.</summary>
    public string getDesc() => ChipRangeText.Describe(
        poolList.SelectMany(static pool => pool.reward).Select(static one => (one.rewardId, one.count)), rangeHidesStars: true);
}
