namespace Game.Store;

/// <summary>Guaranteed rewards after a number of chests. After the last reward the count starts again.</summary>
public sealed partial class StoreGuaranteeConfig : NSConfigObject
{
    [Read] public int chestId { get; private set; }

    /// <summary>Sorted by stage; never empty.</summary>
    public List<StoreGuaranteeRewardConfig> rewardList { get; private set; } = [];

    /// <summary>Number of chests in a cycle.</summary>
    public int maxStage => rewardList[^1].stage;

    /// <summary>The name of the chest.</summary>
    [Read] public string? desc { get; private set; }

    /// <summary>The name of the contents.</summary>
    [Read] public string? contentDesc { get; private set; }

    /// <summary>The unlock from which chests are counted; -1 for the start of the game.</summary>
    [Read] public int unlockId { get; private set; }

    /// <summary>Whether more than ten chests at once are summed up at the end.</summary>
    [Read] public bool needShowStatWindow { get; private set; }

    /// <summary>The items whose purchases count.</summary>
    public List<StoreItemConfig> itemList { get; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        rewardList =
            [.. parameters.objectDictValueByDict<StoreGuaranteeRewardConfig>("reward").Values.OrderBy(static one => one.stage)];
        if (rewardList is [] or [{ stage: < 1 }, ..])
            throw new InvalidDataException($"guarantee {id} needs rewards, each after at least one chest");

    }
}

public sealed partial class StoreGuaranteeRewardConfig : NSConfigObject
{
    /// <summary>The number of chests in a cycle that earns it.</summary>
    public int stage => id;

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>1 for a small reward that the rules don't list.</summary>
    [Read] public int showType { get; private set; }
}
