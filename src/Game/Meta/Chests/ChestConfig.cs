namespace Game.Meta;

/// <summary>A chest: a reward that opens into others. Its odds rise with the player's highest stage and VIP level.</summary>
public sealed partial class ChestConfig : NSConfigObject
{
    private int categoryId;

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public string? extraDesc { get; private set; }

    /// <summary>The text on the icon in place of the stars.</summary>
    [Read] public string? starLabel { get; private set; }

    [Read] public string? countLabel { get; private set; }

    public ChestCategoryConfig category { get; set; } = new();

    [Read] public int quality { get; private set; }

    /// <summary>The pools as configured, best quality last.</summary>
    public List<ChestPoolConfig> originPoolList { get; private set; } = [];

    /// <summary>The pools with the rates for the player's highest stage.</summary>
    public List<ChestPoolConfig> poolList0 { get; private set; } = [];

    /// <summary>The pools that are used: like <see cref="poolList0"/>, with the fixed share of the last pool.</summary>
    public List<ChestPoolConfig> poolList { get; private set; } = [];

    [Read] public Dictionary<int, ChestStageConvertConfig> stageConvert { get; private set; } = [];

    /// <summary>Ascending by stage.</summary>
    public List<ChestStageConvertConfig> stageConvertList { get; private set; } = [];

    public int currentStageConvertIndex { get; private set; } = IC.NotFound;

    /// <summary>The content of a player's first purchases in the shop, in this order.</summary>
    [Read] public List<SimpleRewardListConfig> sequence { get; private set; } = [];

    /// <summary>A factor for the chances that the player is shown.</summary>
    [Read] public double totalShowRate { get; private set; } = 1;

    [Read] public ChestRateType rateType { get; private set; }

    /// <summary>Another chest that the details show as the bonus of a stage.</summary>
    [Read] public int stageChestId { get; private set; }

    /// <summary>The fixed share of the last pool; below 0 for its configured rate.</summary>
    public float fixedFinalRate { get; private set; } = -1;

    /// <summary>The number of draws when the chest is opened, including those from <see cref="certainChestConfig"/>.</summary>
    [Read] public int count { get; private set; } = 1;

    [Read] public int certainChestId { get; private set; }

    /// <summary>A chest inside this one, which is opened first.</summary>
    public ChestConfig? certainChestConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        categoryId = parameters.intValue("category", 1);
        stageConvertList = [.. stageConvert.Values.OrderBy(static convert => convert.startStage)];
        originPoolList = [.. parameters.objectListValue<ChestPoolConfig>("pool").OrderBy(static pool => pool.quality.FirstOrDefault())];
        resetPool();
    }

    /// <summary>Links the chest to its category and to the chest inside it. Called once, after all tables are read.</summary>
    public void reload(ChestConfigRoot root)
    {
        category = root.categories.GetValueOrDefault(categoryId) ?? category;
        certainChestConfig = certainChestId > 0 ? root.getConfig(certainChestId) : null;
    }

    /// <summary>Restores the configured odds. Needed when another player is loaded.</summary>
    public void resetPool()
    {
        (currentStageConvertIndex, fixedFinalRate) = (IC.NotFound, -1);
        poolList0 = originPoolList;
        poolList = Copies(originPoolList);
    }

    public void updateByStage(int maxStage)
    {
        var index = stageConvertList.FindLastIndex(convert => convert.startStage <= maxStage);
        if (index == currentStageConvertIndex)
            return;

        currentStageConvertIndex = index;
        poolList0 = PoolsOfConvert(index);
        updateFinalRate(fixedFinalRate);
    }

    /// <summary>Sets the share of the last pool and lowers the first pool's. A rate below 0 removes the fixed share.</summary>
    public void updateFinalRate(float rate)
    {
        fixedFinalRate = rate;
        poolList = WithFinalRate(poolList0, rate);
    }

    /// <summary>The pools at this highest stage. Doesn't change the chest, because the server draws for many players.</summary>
    /// <param name="finalRate">The fixed share of the last pool; below 0 for none.</param>
    public List<ChestPoolConfig> PoolsAt(int maxStage, float finalRate = -1) =>
        WithFinalRate(PoolsOfConvert(stageConvertList.FindLastIndex(convert => convert.startStage <= maxStage)), finalRate);

    /// <summary>The chance of the last pool.</summary>
    public double BestChance => poolList[^1].rate / poolList.Sum(static pool => pool.rate);

    /// <summary>The next stage that raises the best chance. Null if none does, which may be due to the fixed share.</summary>
    public ChestStageConvertConfig? getNextConvertStageData() =>
        stageConvertList.Skip(currentStageConvertIndex + 1).FirstOrDefault(next => next.BestChance > BestChance);

    /// <summary>A one-line description for a chest of chips.</summary>
    public string getDesc() => ChipRangeText.Describe(poolList.SelectMany(static pool => pool.type switch
    {
        ChestPoolType.Normal => pool.reward.Select(static one => (one.rewardId, one.count)),
        ChestPoolType.EquipmentChip when Resource.Ids.TryGetValue(pool.rewardType ?? "", out var chip) => [(chip, pool.count)],
        _ => [],
    }));

    private static List<ChestPoolConfig> Copies(List<ChestPoolConfig> pools) => pools.ConvertAll(static pool => pool.copy());

    // Works on copies: otherwise a second call would take the difference from the first pool again.
    private static List<ChestPoolConfig> WithFinalRate(List<ChestPoolConfig> pools, float rate)
    {
        if (rate < 0 || pools.Count < 2)
            return pools;

        var sum = pools.Sum(static pool => pool.rate);
        var ro = rate - pools[^1].rate / sum;
        if (ro < -1e-6) // the rate has only single precision
            Log.Error($"updateFinalRate, ro:{ro}");
        var raised = Copies(pools);
        raised[0].rate -= sum * ro;
        raised[^1].rate = sum * rate;
        return raised;
    }

    private List<ChestPoolConfig> PoolsOfConvert(int index)
    {
        if (index == IC.NotFound)
            return originPoolList;

        var pools = Copies(originPoolList);
        foreach (var (pool, rate) in pools.Zip(stageConvertList[index].rateList))
            pool.rate = rate;
        return pools;
    }
}

/// <summary>How the details of a chest describe its chances.</summary>
public enum ChestRateType
{
    Normal = 0,
    EquipTrial = 1,
}
