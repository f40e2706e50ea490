namespace Game.Store;

/// <summary>What the player gets for sure after so many chests. After the last reward the count begins again.</summary>
public sealed class StoreGuaranteeConfig : NSConfigObject
{
    public int chestId { get; private set; }

    /// <summary>Ascending by stage; never empty.</summary>
    public List<StoreGuaranteeRewardConfig> rewardList { get; private set; } = [];

    /// <summary>Chests in one cycle.</summary>
    public int maxStage => rewardList[^1].stage;

    /// <summary>Names the chest.</summary>
    public string? desc { get; private set; }

    /// <summary>Names what is in it.</summary>
    public string? contentDesc { get; private set; }

    /// <summary>Chests count from the time that this part of the game opens; -1 for from the start.</summary>
    public int unlockId { get; private set; }

    /// <summary>More than ten chests at once are summed up at the end.</summary>
    public bool needShowStatWindow { get; private set; }

    /// <summary>The items whose purchases count.</summary>
    public List<StoreItemConfig> itemList { get; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        chestId = parameters.intValue("chestId");
        rewardList =
            [.. parameters.objectDictValueByDict<StoreGuaranteeRewardConfig>("reward").Values.OrderBy(static one => one.stage)];
        if (rewardList is [] or [{ stage: < 1 }, ..])
            throw new InvalidDataException($"guarantee {id} needs rewards, each after at least one chest");

        desc = parameters.stringValue("desc", null);
        contentDesc = parameters.stringValue("contentDesc", null);
        unlockId = parameters.intValue("unlockId");
        needShowStatWindow = parameters.boolValue("needShowStatWindow");
    }
}

public sealed class StoreGuaranteeRewardConfig : NSConfigObject
{
    /// <summary>The count of chests, within a cycle, that earns it.</summary>
    public int stage => id;

    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>1 for a small reward that the rules don't list.</summary>
    public int showType { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward = parameters.objectValueByDict<SimpleRewardListConfig>("reward");
        showType = parameters.intValue("showType");
    }
}
