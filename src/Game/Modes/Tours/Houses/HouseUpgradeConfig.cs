namespace Game.Modes;

/// <summary>
/// The costs of building: a base amount, a factor that grows from house to house, and bands of houses with the same parts.
/// </summary>
public sealed partial class HouseUpgradeConfig : NSConfigObject
{
    /// <summary>Its first entry is the base amount of every cost.</summary>
    public SimpleRewardListConfig basic { get; private set; } = [];

    [Read] public List<HouseRateConfig> rate { get; private set; } = [];
    [Read] public Dictionary<int, UpgradePartConfig> part { get; private set; } = [];
    [Read] public List<HouseUpgradeHouseConfig> house { get; private set; } = [];
    [Read] public HouseSkillConfig skill { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        basic = new SimpleRewardListConfig(parameters.objectValue("basic", null));
        foreach (var one in house.SelectMany(static band => band.part.Values))
            one.reload(this);
    }

    public HouseRateConfig? getRateConfig(int id) => rate.TakeWhile(step => step.start <= id).LastOrDefault();

    public HouseUpgradeHouseConfig? getHouseConfig(int id) => house.TakeWhile(band => band.start <= id).LastOrDefault();

    public float getRate(int id) =>
        Enumerable.Range(1, Math.Max(id, 0)).Aggregate(1f, (product, each) => product * (getRateConfig(each)?.rate ?? 1));
}

/// <summary>From the house <see cref="start"/> on, each costs <see cref="rate"/> times as much as the one before.</summary>
public sealed partial class HouseRateConfig : NSConfigObject
{
    [Read] public int start { get; private set; }
    [Read] public float rate { get; private set; }
}

/// <summary>A band: the houses from <see cref="start"/> up to the next band.</summary>
public sealed partial class HouseUpgradeHouseConfig : NSConfigObject
{
    [Read] public int start { get; private set; }
    [Read] public Dictionary<int, HousePartConfig> part { get; private set; } = [];
    [Read] public HouseSkillConfig skill { get; private set; } = new();
}

/// <summary>
/// The prize for a finished house: a fixed reward, and a multiple of the next house's base cost.
/// </summary>
public sealed partial class HouseSkillConfig : NSConfigObject
{
    [Read] public float rate { get; private set; }
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters.objectValue("reward", null));
}
