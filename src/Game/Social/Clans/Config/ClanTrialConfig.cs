namespace Game.Social;

/// <summary>The weekly boss of the clans.</summary>
public sealed partial class ClanTrialConfig : NSConfigObject
{
    /// <summary>Number of fights that a member has in a day.</summary>
    [Read] public int count { get; private set; }

    /// <summary>The trial whose waves are the bosses.</summary>
    [Read] public int trial { get; private set; }

    [Read("trialRules")] public Dictionary<int, ClanTrialRuleConfig> clanTrialRules { get; private set; } = [];

    /// <summary>The rewards of each fight, by rising stage.</summary>
    public List<ClanTrialJoinRewardConfig> clanTrialJoinRewards { get; private set; } = [];

    [Read] public Dictionary<int, ChapterDifficultyConfig> difficulty { get; private set; } = [];

    /// <summary>
    /// The rewards at the week's end for the first place, the second and so on. The last entry is for all further places.
    /// </summary>
    public List<Dictionary<string, int>> PlaceRewards { get; private set; } = [];

    /// <returns>Null below the first tier.</returns>
    public ClanTrialJoinRewardConfig? getClanTrialJoinRewardConfigByStage(int stage) =>
        clanTrialJoinRewards.FindLast(tier => tier.stage <= stage);

    public ClanTrialRuleConfig? RuleFor(int clanLevel) =>
        clanTrialRules.Values.FirstOrDefault(rule => rule.beginLevel <= clanLevel && clanLevel <= rule.endLevel);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        clanTrialJoinRewards =
            [.. parameters.objectListValue<ClanTrialJoinRewardConfig>("trialJoinRewards").OrderBy(static tier => tier.stage)];
        PlaceRewards = parameters.dictListValue("places").ConvertAll(static place => place.stringIntDictValue("reward"));
    }
}

/// <summary>The bosses of clans in a range of levels.</summary>
public sealed partial class ClanTrialRuleConfig : NSConfigObject
{
    [Read] public int beginLevel { get; private set; }

    [Read] public int endLevel { get; private set; }

    /// <summary>The waves of the trial that are used in turn, one each week.</summary>
    [Read] public List<int> pool { get; private set; } = [];

    /// <summary>The boss's full health, as a multiple of the foe's basic health.</summary>
    [Read("hpRate")] public double HpRate { get; private set; }

    /// <summary>The reward for every member who has damaged him, if he was beaten in that week.</summary>
    [Read("killReward")] public Dictionary<string, int> KillReward { get; private set; } = [];
}

public sealed partial class ClanTrialJoinRewardConfig : NSConfigObject
{
    /// <summary>The lowest stage of the tier.</summary>
    [Read] public int stage { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters.dictionaryValue("reward"));
}
