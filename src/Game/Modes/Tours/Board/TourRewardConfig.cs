namespace Game.Modes;

/// <summary>The types of cells, and of the events drawn on them, with their names in the configuration.</summary>
public enum TourRewardType { init, basic, start, chance, social, friendChest, debuff, mean, shield, rob, friendChestOpen, ruin }

/// <summary>The reward of a cell or an event: a list of its own, a multiple of another reward, or one of a pool.</summary>
public sealed partial class TourRewardConfig : NSConfigObject
{
    private static readonly Dictionary<string, TourRewardType> Types =
        Enum.GetValues<TourRewardType>().ToDictionary(static type => type.ToString());

    public TourRewardType type { get; private set; }
    [Read] public string? desc { get; private set; }
    [Read] public List<string> descList { get; private set; } = [];

    /// <summary>The address of the picture for each text of <see cref="descList"/>.</summary>
    [Read] public List<string> pictureList { get; private set; } = [];

    [Read("base")] public int baseRewardId { get; private set; }
    public TourRewardConfig? baseReward { get; private set; }

    /// <summary>Reward ids, of which one is drawn for each visit. None is repeated until all have been drawn.</summary>
    [Read] public List<int> rewardPool { get; private set; } = [];

    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>
    /// With a list of its own: the factor that each house adds. With a base: the multiple of it, drawn for each visit.
    /// </summary>
    [Read] public List<TourHouseRewardConfig> house { get; private set; } = [];

    public TourRobConfig? rob { get; private set; }

    /// <summary><see cref="reward"/> for the current house: see <see cref="TourDataRoot.ScaleRewards"/>.</summary>
    public SimpleRewardListConfig? houseReward { get; set; }

    /// <summary>The friend chest's points at the beginning.</summary>
    [Read] public float baseRate { get; private set; }

    public SimpleRewardListConfig? finalReward => house.Count == 0 ? reward : houseReward;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = Types.GetValueOrDefault(parameters.stringValue("type", null) ?? "");
        reward = new SimpleRewardListConfig(parameters.objectValue("reward", null));
        rob = parameters.objectValue("rob", null) is Dictionary<string, object?>
            ? parameters.objectValue<TourRobConfig>("rob")
            : null;
    }

    public void reload(TourConfigRoot root) =>
        baseReward = baseRewardId == 0 ? null : root.reward.GetValueOrDefault(baseRewardId);

    public string? PictureOf(string desc) => pictureList.ElementAtOrDefault(descList.IndexOf(desc));

    public TourHouseRewardConfig? getHouseReward(HouseData houseData) => getHouseReward(houseData.id);

    public TourHouseRewardConfig? getHouseReward(int id) => house.TakeWhile(tier => tier.start <= id).LastOrDefault();

    /// <summary>The product of the factors of the houses 1 to <paramref name="id"/>, with new random values.</summary>
    public float getHouseRate(int id) =>
        Enumerable.Range(1, Math.Max(id, 0)).Aggregate(1f, (rate, each) => rate * (getHouseReward(each)?.getRate() ?? 1));
}
