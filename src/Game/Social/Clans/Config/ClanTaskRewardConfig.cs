namespace Game.Social;

/// <summary>The reward of a clan task. Gold, iron and internal force grow with the player's stage.</summary>
public sealed partial class ClanTaskRewardConfig : NSConfigObject
{
    private const double GoldStep = 10_000;

    private static readonly string[] OwnKeys = ["gold", "iron", "internalForce", "clanExp"];

    /// <summary>Amount for each stage.</summary>
    [Read] public double gold { get; private set; }

    public LevelCountListObject? iron { get; private set; }

    public LevelCountListObject? internalForce { get; private set; }

    /// <summary>A member task also pays it for each of the player's contributions.</summary>
    [Read] public double clanExp { get; private set; }

    public SimpleRewardListConfig otherRewardList { get; private set; } = [];

    /// <returns>A new list for each call.</returns>
    public SimpleRewardListConfig getReward(int stage)
    {
        var reward = new SimpleRewardListConfig();
        Add(Resource.Gold, Math.Ceiling(gold * stage / GoldStep) * GoldStep);
        Add(Resource.Iron, iron?.getCount(stage) ?? 0);
        Add(Resource.InternalForce, internalForce?.getCount(stage) ?? 0);
        Add(Resource.ClanExp, clanExp);
        reward.add(otherRewardList.deepCopy());
        return reward;

        void Add(int resource, double count)
        {
            if (count > 0)
                reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, resource, count));
        }
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        iron = ByStage("iron");
        internalForce = ByStage("internalForce");
        otherRewardList = new SimpleRewardListConfig(parameters?.Keys.Except(OwnKeys)
            .ToDictionary(static key => key, key => parameters.objectValue(key, (object?)null)));

        LevelCountListObject? ByStage(string key) =>
            parameters.listValue(key) is { } steps ? new LevelCountListObject(steps) : null;
    }
}
