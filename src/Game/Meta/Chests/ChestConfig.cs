namespace Game.Meta;

/// <summary>A reward that opens into others. Its odds rise with the player's best stage and his VIP level.</summary>
public sealed class ChestConfig : NSConfigObject
{
    private int categoryId;

    public string? name { get; private set; }

    public string? desc { get; private set; }

    public string? extraDesc { get; private set; }

    /// <summary>Stands on the icon in place of the stars.</summary>
    public string? starLabel { get; private set; }

    public string? countLabel { get; private set; }

    public ChestCategoryConfig category { get; set; } = new();

    public int quality { get; private set; }

    /// <summary>As configured, the best quality last.</summary>
    public List<ChestPoolConfig> originPoolList { get; private set; } = [];

    /// <summary>With the rates of the player's best stage.</summary>
    public List<ChestPoolConfig> poolList0 { get; private set; } = [];

    /// <summary>What is drawn from and shown: with the fixed share of the best pool, too.</summary>
    public List<ChestPoolConfig> poolList { get; private set; } = [];

    public Dictionary<int, ChestStageConvertConfig> stageConvert { get; private set; } = [];

    /// <summary>Ascending by stage.</summary>
    public List<ChestStageConvertConfig> stageConvertList { get; private set; } = [];

    public int currentStageConvertIndex { get; private set; } = IC.NotFound;

    /// <summary>What a player's first purchases in the store hold.</summary>
    public List<SimpleRewardListConfig> sequence { get; private set; } = [];

    /// <summary>Multiplies the chances that the player is shown.</summary>
    public double totalShowRate { get; private set; }

    /// <summary>One of <see cref="ChestRateType"/>.</summary>
    public int rateType { get; private set; }

    /// <summary>A second chest, shown in the details as the bonus of a stage.</summary>
    public int stageChestId { get; private set; }

    /// <summary>The share of the last pool; negative while it has its configured one.</summary>
    public float fixedFinalRate { get; private set; } = -1;

    /// <summary>Draws for each opening, those of <see cref="certainChestConfig"/> included.</summary>
    public int count { get; private set; }

    public int certainChestId { get; private set; }

    /// <summary>Is opened first, inside this one.</summary>
    public ChestConfig? certainChestConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        extraDesc = parameters.stringValue("extraDesc", null);
        starLabel = parameters.stringValue("starLabel", null);
        countLabel = parameters.stringValue("countLabel", null);
        categoryId = parameters.intValue("category", 1);
        quality = parameters.intValue("quality");
        sequence = parameters.objectListValue<SimpleRewardListConfig>("sequence");
        totalShowRate = parameters.doubleValue("totalShowRate", 1);
        rateType = parameters.intValue("rateType");
        stageChestId = parameters.intValue("stageChestId");
        count = parameters.intValue("count", 1);
        certainChestId = parameters.intValue("certainChestId");
        stageConvert = parameters.objectDictValueByDict<ChestStageConvertConfig>("stageConvert");
        stageConvertList = [.. stageConvert.Values.OrderBy(static convert => convert.startStage)];
        originPoolList = [.. parameters.objectListValue<ChestPoolConfig>("pool").OrderBy(static pool => pool.quality.FirstOrDefault())];
        resetPool();
    }

    /// <summary>Ties it to its category and to the chest inside it, once after reading.</summary>
    public void reload(ChestConfigRoot root)
    {
        category = root.categories.GetValueOrDefault(categoryId) ?? category;
        certainChestConfig = certainChestId > 0 ? root.getConfig(certainChestId) : null;
    }

    /// <summary>Back to the configured odds, for a player who has just been loaded.</summary>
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

    /// <summary>Fixes the share of the last pool, at the cost of the first; a negative rate releases it.</summary>
    public void updateFinalRate(float rate)
    {
        fixedFinalRate = rate;
        poolList = WithFinalRate(poolList0, rate);
    }

    /// <summary>The pools of any player, without a change to this chest: the server draws for many.</summary>
    /// <param name="finalRate">Negative for a player whose best pool has no fixed share.</param>
    public List<ChestPoolConfig> PoolsAt(int maxStage, float finalRate = -1) =>
        WithFinalRate(PoolsOfConvert(stageConvertList.FindLastIndex(convert => convert.startStage <= maxStage)), finalRate);

    /// <summary>Where the odds rise next; none after the last rise.</summary>
    public ChestStageConvertConfig? getNextConvertStageData() => stageConvertList.objectValue(currentStageConvertIndex + 1);

    /// <summary>One line on a chest of chips.</summary>
    public string getDesc() => ChipRangeText.Describe(poolList.SelectMany(static pool => pool.type switch
    {
        ChestPoolType.Normal => pool.reward.Select(static one => (one.rewardId, one.count)),
        ChestPoolType.EquipmentChip when Resource.Ids.TryGetValue(pool.rewardType ?? "", out var chip) => [(chip, pool.count)],
        _ => [],
    }));

    private static List<ChestPoolConfig> Copies(List<ChestPoolConfig> pools) => pools.ConvertAll(static pool => pool.copy());

    // Works on copies, so that fixing the share twice does not take from the first pool twice.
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

/// <summary>How the details of a chest word its chances.</summary>
public static class ChestRateType
{
    public const int Normal = 0;
    public const int EquipTrial = 1;
}
