namespace Game.Meta;

/// <summary>A reward that lets the player pick from a list. The reward's count is the number of picks.</summary>
public sealed partial class BucketConfig : NSConfigObject
{
    private int categoryId;

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The text on the icon in place of the stars.</summary>
    [Read] public string? starLabel { get; private set; }

    /// <summary>The text on the icon in place of the count.</summary>
    [Read] public string? countLabel { get; private set; }

    public BucketCategoryConfig category { get; private set; } = new();

    [Read] public int quality { get; private set; }

    [Read("pool")] public List<BucketPoolConfig> poolList { get; private set; } = [];

    /// <summary>The rewards to pick from.</summary>
    public SimpleRewardListConfig rewardList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        categoryId = parameters.intValue("category", 1);
        rewardList = [.. poolList.SelectMany(static pool => pool.Candidates)];
    }

    /// <summary>Links the bucket to its category. Called once, after all tables are read.</summary>
    public void reload(BucketConfigRoot root) => category = root.categories.GetValueOrDefault(categoryId) ?? category;

    /// <summary>A one-line description for a bucket of chips; empty for any other.</summary>
    public string getDesc() => ChipRangeText.Describe(
        poolList.SelectMany(static pool => pool.reward).Select(static one => (one.rewardId, one.count)), rangeHidesStars: true);
}
