namespace Game.Modes;

/// <summary>The houses in their order, and their common costs.</summary>
public sealed partial class HouseConfigRoot : SimpleConfigRoot<HouseConfig>
{
    [Read] public HouseUpgradeConfig upgrade { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var house in configList)
            house.reload(this);
    }
}

/// <summary>A house. Its parts and its prize are those of its band.</summary>
public sealed partial class HouseConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";
    [Read] public Dictionary<int, HouseStageConfig> stage { get; private set; } = [];
    public List<HouseStageConfig> stageList { get; private set; } = [];
    public SimpleRewardListConfig basic { get; private set; } = [];

    /// <summary>The factor of all its costs.</summary>
    public float rate { get; private set; }

    public Dictionary<int, HousePartConfig> part { get; private set; } = [];
    public HouseSkillConfig skill { get; private set; } = new();

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        stageList = [.. stage.Values.OrderBy(static one => one.level)];

    public void reload(HouseConfigRoot configRoot)
    {
        var upgrade = configRoot.upgrade;
        if (upgrade.getHouseConfig(id) is not { } band || upgrade.getRateConfig(1) == null)
        {
            Log.Error($"House {id} has no band or no rate: both lists must start at house 1");
            return;
        }

        (rate, basic, part, skill) = (upgrade.getRate(id), upgrade.basic, band.part, band.skill);
    }
}

/// <summary>A chest that is paid when the total level of a house's parts reaches <see cref="level"/>.</summary>
public sealed partial class HouseStageConfig : NSConfigObject
{
    [Read] public int level { get; private set; }
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters.objectValue("reward", null));
}
