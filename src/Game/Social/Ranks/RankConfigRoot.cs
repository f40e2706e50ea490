using Messages;

namespace Game.Social;

public static class RankType
{
    public const int PvpTrial = 1;
}

/// <summary>The main boards with their rewards. The server reads the same file.</summary>
public sealed class RankConfigRoot : SimpleConfigRoot<RankConfig>;

public sealed partial class RankConfig : NSConfigObject
{
    /// <summary>Identifies the board in every call.</summary>
    [Read] public int type { get; private set; }

    /// <summary>By theme, a reward for each tier. The range is of points, without its end.</summary>
    public Dictionary<int, List<RankRuleConfig>> rules { get; private set; } = [];

    /// <summary>By theme, the rewards for places. The range includes both ends.</summary>
    public Dictionary<int, List<RankRuleConfig>> rules1 { get; private set; } = [];

    /// <summary>Both tables in the form of the server's message.</summary>
    public RankGetRuleModel ToModel() => new() { Type = type, Rewards = { Models(rules) }, Rewards1 = { Models(rules1) } };

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        rules = ByTheme(parameters.dictionaryValue("rule") ?? []);
        rules1 = ByTheme(parameters.dictionaryValue("rule1") ?? []);
    }

    private static Dictionary<int, List<RankRuleConfig>> ByTheme(Dictionary<string, object?> table) =>
        table.Keys.ToDictionary(static theme => ObjectConvert.toInt(theme), table.objectListValue<RankRuleConfig>);

    private static Dictionary<int, RankGetRuleListModel> Models(Dictionary<int, List<RankRuleConfig>> table) =>
        table.ToDictionary(
            static theme => theme.Key,
            static theme => new RankGetRuleListModel { Rewards = { theme.Value.Select(static rule => rule.ToModel()) } });
}

/// <summary>The reward for a range of places or points.</summary>
public partial class RankRuleConfig : NSConfigObject
{
    [Read] public int beginLevel { get; private set; }

    /// <summary>On the boards of events, a negative one means that the range has no end.</summary>
    public int endLevel { get; private set; }

    [Read("reward")] public SimpleRewardListConfig rewards { get; private set; } = [];

    /// <summary>Used if the file has no end.</summary>
    protected virtual int DefaultEnd => 0;

    public bool HoldsPlace(int no) => no >= 1 && beginLevel <= no && (no <= endLevel || endLevel < 0);

    public RankGetRuleRewardModel ToModel() =>
        new() { Begin = beginLevel, End = endLevel, Rewards = { rewards.toIntCacheData() } };

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        endLevel = parameters.intValue("endLevel", DefaultEnd);
}
