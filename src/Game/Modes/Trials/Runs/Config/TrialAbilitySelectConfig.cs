namespace Game.Modes;

/// <summary>The offers of a run with abilities.</summary>
public sealed partial class TrialAbilitySelectConfig : NSConfigObject
{
    /// <summary>The sects for a player's first runs.</summary>
    [Read] public List<int> initSect { get; private set; } = [];

    /// <summary>One list for each sect, by the sect's id.</summary>
    [Read] public List<SectAbilityListConfig> abilityList { get; private set; } = [];

    [Read] public SectAbilityListConfig commonList { get; private set; } = new();

    [Read] public TrialAbilitySelectStoreConfig store { get; private set; } = new();

    [Read] public TrialAbilitySelectGoldStageConfig goldStage { get; private set; } = new();

    [Read] public Dictionary<int, TrialAbilitySelectSegConfig> seg { get; private set; } = [];

    [Read] public Dictionary<int, TrialAbilitySelectBoxConfig> box { get; private set; } = [];
}

public sealed partial class SectAbilityListConfig : NSConfigObject
{
    /// <summary>Ids of the abilities for choices.</summary>
    [Read] public List<int> list { get; private set; } = [];

    /// <summary>Ids of the abilities for the store.</summary>
    [Read] public List<int> storeList { get; private set; } = [];
}

/// <summary>A section of waves, over which some boxes are randomly distributed.</summary>
public sealed partial class TrialAbilitySelectSegConfig : NSConfigObject
{
    [Read] public List<int> pos { get; private set; } = [];

    /// <summary>The number of boxes of each type.</summary>
    [Read] public Dictionary<string, int> box { get; private set; } = [];
}

/// <summary>The offer after one wave. A line's type names the pool, its id the quality (below 0: any).</summary>
public partial class TrialRoomRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>Completes an offer with too few abilities.</summary>
    public SimpleRewardListConfig backup { get; private set; } = [];

    /// <summary>Largest number of abilities in the offer.</summary>
    [Read] public int max { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
        backup = new SimpleRewardListConfig(parameters?.GetValueOrDefault("backup"));
    }
}

/// <summary>A kind of offer, which sections name by its type.</summary>
public sealed partial class TrialAbilitySelectBoxConfig : TrialRoomRewardConfig
{
    [Read] public string? type { get; private set; }
}
