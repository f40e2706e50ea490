namespace Game.Social;

/// <summary>The board of a live event. The server reads the same file.</summary>
public abstract partial class EventBoardConfig : NSConfigObject
{
    /// <summary>The event's row in open.json: a run of the event is a period of its board.</summary>
    [Read] public int open { get; private set; }

    /// <summary>The rewards for places at the end of a run.</summary>
    public IReadOnlyList<RankRuleConfig> rules { get; private set; } = [];

    public SimpleRewardListConfig getRewardByNo(int no) => rules.FirstOrDefault(rule => rule.HoldsPlace(no))?.rewards ?? [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => rules = ReadRules(parameters);

    protected abstract IReadOnlyList<RankRuleConfig> ReadRules(Dictionary<string, object?>? parameters);
}
