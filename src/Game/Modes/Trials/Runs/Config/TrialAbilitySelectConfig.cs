namespace Game.Modes;

/// <summary>The offers of a run with abilities.</summary>
public sealed class TrialAbilitySelectConfig : NSConfigObject
{
    /// <summary>The sects for a player's first runs.</summary>
    public List<int> initSect { get; private set; } = [];

    /// <summary>One list for each sect, by the sect's id.</summary>
    public List<SectAbilityListConfig> abilityList { get; private set; } = [];

    public SectAbilityListConfig commonList { get; private set; } = new();

    public TrialAbilitySelectStoreConfig store { get; private set; } = new();

    public TrialAbilitySelectGoldStageConfig goldStage { get; private set; } = new();

    public Dictionary<int, TrialAbilitySelectSegConfig> seg { get; private set; } = [];

    public Dictionary<int, TrialAbilitySelectBoxConfig> box { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        initSect = parameters.intListValue("initSect");
        abilityList = parameters.objectListValue<SectAbilityListConfig>("abilityList");
        commonList = parameters.objectValueByDict<SectAbilityListConfig>("commonList");
        store = parameters.objectValueByDict<TrialAbilitySelectStoreConfig>("store");
        goldStage = parameters.objectValueByDict<TrialAbilitySelectGoldStageConfig>("goldStage");
        seg = parameters.objectDictValueByDict<TrialAbilitySelectSegConfig>("seg");
        box = parameters.objectDictValueByDict<TrialAbilitySelectBoxConfig>("box");
    }
}

public sealed class SectAbilityListConfig : NSConfigObject
{
    /// <summary>Ids of the abilities for choices.</summary>
    public List<int> list { get; private set; } = [];

    /// <summary>Ids of the abilities for the store.</summary>
    public List<int> storeList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (list, storeList) = (parameters.intListValue("list"), parameters.intListValue("storeList"));
}

/// <summary>A section of waves, over which some boxes are randomly distributed.</summary>
public sealed class TrialAbilitySelectSegConfig : NSConfigObject
{
    public List<int> pos { get; private set; } = [];

    /// <summary>The number of boxes of each type.</summary>
    public Dictionary<string, int> box { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (pos, box) = (parameters.intListValue("pos"), parameters.stringIntDictValue("box"));
}

/// <summary>The offer after one wave. A line's type names the pool, its id the quality (below 0: any).</summary>
public class TrialRoomRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>Completes an offer with too few abilities.</summary>
    public SimpleRewardListConfig backup { get; private set; } = [];

    /// <summary>Largest number of abilities in the offer.</summary>
    public int max { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
        backup = new SimpleRewardListConfig(parameters?.GetValueOrDefault("backup"));
        max = parameters.intValue("max");
    }
}

/// <summary>A kind of offer, which sections name by its type.</summary>
public sealed class TrialAbilitySelectBoxConfig : TrialRoomRewardConfig
{
    public string? type { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", null);
    }
}
