namespace Game.Events;

/// <summary>The prizes in the boxes, and the rewards for emptied boards.</summary>
public sealed class SummerHDDrawConfig : NSConfigObject
{
    /// <summary>Beyond the last milestone, its reward is paid again each time this number of boards is emptied.</summary>
    public const int UnlimitStackStep = 2;

    public IReadOnlyDictionary<int, SummerHDDrawRewardConfig> rewards { get; private set; } = new Dictionary<int, SummerHDDrawRewardConfig>();

    /// <summary>The milestones by the number of emptied boards.</summary>
    public IReadOnlyDictionary<int, SummerHDDrawStackRewardConfig> stacks { get; private set; } =
        new Dictionary<int, SummerHDDrawStackRewardConfig>();

    /// <summary>The kinds of prize, the best one first.</summary>
    public List<SummerHDDrawPoolConfig> poolList { get; private set; } = [];

    /// <summary>The number of boards for the last milestone; 0 if there are no milestones.</summary>
    public int maxStackCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        rewards = parameters.objectDictValueByDict<SummerHDDrawRewardConfig>("reward");
        var milestones = new Dictionary<int, SummerHDDrawStackRewardConfig>();
        foreach (var stack in parameters.objectDictValueByDict<SummerHDDrawStackRewardConfig>("stack").Values)
            milestones[stack.stackCount] = stack;
        (stacks, maxStackCount) = (milestones, milestones.Keys.DefaultIfEmpty().Max());

        var pools = parameters.dictionaryValue("pool") ?? [];
        poolList =
        [
            .. pools.OrderBy(static pool => pool.Key, StringComparer.Ordinal).Select(pool => new SummerHDDrawPoolConfig(
                pool.Key,
                (pool.Value as Dictionary<string, object?>).intValue("count"),
                [.. rewards.Values.Where(reward => reward.type == pool.Key)])),
        ];
    }

    /// <summary>Whether the last milestone's reward is paid at this number of boards, for the first time or again.</summary>
    public bool IsRepeat(int drawRounds) =>
        maxStackCount > 0 && drawRounds >= maxStackCount && (drawRounds - maxStackCount) % UnlimitStackStep == 0;

    /// <returns>Null if this number of boards pays nothing.</returns>
    public SummerHDDrawStackRewardConfig? getStackConfigByStackCount(int drawRounds) =>
        stacks.GetValueOrDefault(IsRepeat(drawRounds) ? maxStackCount : drawRounds);
}

public sealed partial class SummerHDDrawRewardConfig : NSConfigObject
{
    /// <summary>The pool that it is dealt from.</summary>
    [Read] public string type { get; private set; } = "";

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        if (parameters.stringValue("name", null) is { } name)
            reward.Named(name);
    }
}

public sealed partial class SummerHDDrawStackRewardConfig : NSConfigObject
{
    [Read] public int stackCount { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

/// <summary>One kind of prize.</summary>
/// <param name="count">How many boxes of each board hold a prize of this kind.</param>
public sealed class SummerHDDrawPoolConfig(string type, int count, IReadOnlyList<SummerHDDrawRewardConfig> poolRewards)
{
    public string type { get; } = type;

    public int count { get; } = count;

    public IReadOnlyList<SummerHDDrawRewardConfig> poolRewards { get; } = poolRewards;
}
