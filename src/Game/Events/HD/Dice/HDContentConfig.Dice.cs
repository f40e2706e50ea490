namespace Game.Events;

/// <summary>The tables of a dice board.</summary>
partial class HDContentConfig
{
    public Dictionary<int, HDDiceRewardConfig> randomVanity { get; private set; } = [];

    /// <summary>The rewards by the id of the map whose first lap gives them.</summary>
    public Dictionary<int, HDFinishRewardConfig> finishReward { get; private set; } = [];

    public Dictionary<int, HDFinishRewardConfig> loopReward { get; private set; } = [];

    /// <summary>The loop rewards that are not disabled.</summary>
    public List<HDFinishRewardConfig> loopRewardList { get; private set; } = [];

    public Dictionary<int, HDDiceRewardByStageConfig> diceRewardByStage { get; private set; } = [];

    public Dictionary<int, HDDiceRewardConfig> diceReward { get; private set; } = [];

    public Dictionary<int, HDDiceRewardPoolConfig> diceRewardPool { get; private set; } = [];

    public Dictionary<int, HDDiceMapConfig> diceMap { get; private set; } = [];

    public Dictionary<int, HDEventEffectConfig> eventEffect { get; private set; } = [];

    public Dictionary<int, HDEventEffectPoolConfig> eventEffectPool { get; private set; } = [];

    /// <summary>The adventures by id.</summary>
    public Dictionary<int, StageRewardChoseConfig> diceEvent { get; private set; } = [];

    public SimpleSequenceConfig eventSequence { get; } = new();

    public HDLimitConfig freeLimit { get; private set; } = null!;

    public HDLimitConfig rollLimit { get; private set; } = null!;

    public HDDiceRewardByStageConfig? getDiceRewardByStage(string key) => diceRewardByStage.Values.FirstOrDefault(one => one.key == key);

    internal void ReadDice(Dictionary<string, object?>? parameters)
    {
        randomVanity = parameters.objectDictValueByDict<HDDiceRewardConfig>("randomVanity");
        finishReward = parameters.objectDictValueByDict<HDFinishRewardConfig>("finishReward");
        loopReward = parameters.objectDictValueByDict<HDFinishRewardConfig>("loopReward");
        loopRewardList = [.. loopReward.Values.Where(static one => !one.disable)];
        diceRewardByStage = parameters.objectDictValueByDict<HDDiceRewardByStageConfig>("diceRewardByStage");
        diceReward = parameters.objectDictValueByDict<HDDiceRewardConfig>("diceReward");
        diceRewardPool = parameters.objectDictValueByDict<HDDiceRewardPoolConfig>("diceRewardPool");
        diceMap = parameters.objectDictValueByDict<HDDiceMapConfig>("diceMap");
        eventEffect = parameters.objectDictValueByDict<HDEventEffectConfig>("eventEffect");
        eventEffectPool = parameters.objectDictValueByDict<HDEventEffectPoolConfig>("eventEffectPool");
        diceEvent = parameters.objectDictValueByDict<StageRewardChoseConfig>("event");
        eventSequence.initializeByParameters(parameters.dictionaryValue("eventSequence"));
        (freeLimit, rollLimit) = (parameters.objectValue<HDLimitConfig>("freeLimit"), parameters.objectValue<HDLimitConfig>("rollLimit"));

        foreach (var pool in diceRewardPool.Values)
            pool.reload(this);
        foreach (var map in diceMap.Values)
            map.reload(this);
        foreach (var pool in eventEffectPool.Values)
            pool.reload(this);
    }
}
