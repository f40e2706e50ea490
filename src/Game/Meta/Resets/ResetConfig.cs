namespace Game.Meta;

/// <summary>The cooldowns and fixed rewards of resets. In both lists, the last entry also serves all later resets.</summary>
public sealed partial class ResetConfig : NSConfigObject
{
    /// <summary>Seconds of cooldown after the first reset, the second, and so on.</summary>
    [Read] public List<int> refreshTime { get; private set; } = [];

    /// <summary>The share that a book adds to attack and health, as the book page explains it.</summary>
    [Read] public double bookPropertyValue { get; private set; }

    /// <summary>The key in <see cref="reward1"/> for the first reset, the second, and so on.</summary>
    [Read] public List<int> rewardSeq { get; private set; } = [];

    /// <summary>The numbers of tea breaks for cooldowns after which a pack is offered.</summary>
    [Read] public List<int> viewAdsCount { get; private set; } = [];

    /// <summary>Rewards for exactly the reset with this number.</summary>
    public Dictionary<int, SimpleRewardListConfig> reward { get; private set; } = [];

    public Dictionary<int, SimpleRewardListConfig> reward1 { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward = ReadLists(parameters.dictionaryValue("reward"));
        reward1 = ReadLists(parameters.dictionaryValue("reward1"));
        foreach (var (resetCount, list) in reward)
            BookDataHandler.Instance.configRoot?.SetSource(list, BookUnlockType.Reset, resetCount);
    }

    /// <param name="resetCount">The number of the reset, from 1.</param>
    public int CooldownAfter(int resetCount) => EntryFor(refreshTime, resetCount);

    /// <summary>Copies of the configured rewards for the reset with this number.</summary>
    public SimpleRewardListConfig RewardsOf(int resetCount) =>
    [
        .. reward.GetValueOrDefault(resetCount)?.deepCopy() ?? [],
        .. reward1.GetValueOrDefault(EntryFor(rewardSeq, resetCount))?.deepCopy() ?? [],
    ];

    private static int EntryFor(List<int> list, int resetCount) => list.ElementAtOrDefault(Math.Min(resetCount, list.Count) - 1);

    private static Dictionary<int, SimpleRewardListConfig> ReadLists(Dictionary<string, object?>? lists) =>
        (lists ?? []).Keys.ToDictionary(
            static key => ObjectConvert.toInt(key), key => new SimpleRewardListConfig(lists.dictionaryValue(key)));
}
