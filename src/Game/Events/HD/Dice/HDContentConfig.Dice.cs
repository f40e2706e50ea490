/*
 * Holds the rules of a dice board as tables by id. ReadDice must run once the tables are filled:
 * it filters the loop rewards, then lets pools and maps swap their ids for config objects. The
 * run's state lives in HDContentData, which looks rewards and effects up here.
 */
namespace Game.Events;

/// <summary>The tables of a dice board.</summary>
partial class HDContentConfig
{
    [Read] public Dictionary<int, HDDiceRewardConfig> randomVanity { get; private set; } = [];

    /// <summary>The rewards by the id of the map whose first lap gives them.</summary>
    [Read] public Dictionary<int, HDFinishRewardConfig> finishReward { get; private set; } = [];

    /// <summary>
    /// LapRewardOf finds rows here by id, disabled ones included; random draws use loopRewardList
    /// instead.
    /// </summary>
    [Read] public Dictionary<int, HDFinishRewardConfig> loopReward { get; private set; } = [];

    /// <summary>The loop rewards that are not disabled.</summary>
    public List<HDFinishRewardConfig> loopRewardList { get; private set; } = [];

    [Read] public Dictionary<int, HDDiceRewardByStageConfig> diceRewardByStage { get; private set; } = [];

    [Read] public Dictionary<int, HDDiceRewardConfig> diceReward { get; private set; } = [];

    [Read] public Dictionary<int, HDDiceRewardPoolConfig> diceRewardPool { get; private set; } = [];

    /// <summary>
    /// Ids must run from 1 without gaps, in table order: the next map is the list entry at id %
    /// count, so of 4 maps, 3 leads to entry 3 (id 4) and 4 to entry 0 (id 1).
    /// </summary>
    [Read] public Dictionary<int, HDDiceMapConfig> diceMap { get; private set; } = [];

    [Read] public Dictionary<int, HDEventEffectConfig> eventEffect { get; private set; } = [];

    [Read] public Dictionary<int, HDEventEffectPoolConfig> eventEffectPool { get; private set; } = [];

    /// <summary>The adventures by id.</summary>
    [Read("event")] public Dictionary<int, StageRewardChoseConfig> diceEvent { get; private set; } = [];

    public SimpleSequenceConfig eventSequence { get; } = new();

    [Read] public HDLimitConfig freeLimit { get; private set; } = null!;

    [Read] public HDLimitConfig rollLimit { get; private set; } = null!;

    /// <summary>
    /// The first row with the key wins; null means that the resource's amount does not grow with
    /// the stage.
    /// </summary>
    public HDDiceRewardByStageConfig? getDiceRewardByStage(string key) => diceRewardByStage.Values.FirstOrDefault(one => one.key == key);

    internal void ReadDice(Dictionary<string, object?>? parameters)
    {
        loopRewardList = [.. loopReward.Values.Where(static one => !one.disable)];
        eventSequence.initializeByParameters(parameters.dictionaryValue("eventSequence"));
        foreach (var pool in diceRewardPool.Values)
            pool.reload(this);
        // Maps keep references to the pool objects, so a pool's later reload still reaches them.
        foreach (var map in diceMap.Values)
            map.reload(this);
        // An id listed twice gets one lookup entry here, but is drawn twice per filling of the
        // pool.
        foreach (var pool in eventEffectPool.Values)
            pool.reload(this);
    }
}
