namespace Game.Events;

/// <summary>A dice board: a ring of maps, and the piece on one of them.</summary>
partial class HDContentData
{
    /// <summary>A random lap reward can be doubled if its amount is below this.</summary>
    private const int LapDoublingLimit = 30;

    public event Action? changeDiceMapAction, changeDiceStepAction;

    public Dictionary<int, HDDiceMapData> diceMap { get; private set; } = [];

    public List<HDDiceMapData> diceMapList { get; private set; } = [];

    /// <summary>The map on which the piece stands; null before the first run.</summary>
    public HDDiceMapData? curDiceMap { get; private set; }

    public Dictionary<int, HDDiceVanityRewardData> randomVanity { get; private set; } = [];

    public Dictionary<int, HDFinishRewardData> finishReward { get; private set; } = [];

    public List<HDFinishRewardData> finishRewardList => [.. finishReward.Values];

    public SimpleSequenceData eventSequence { get; private set; } = null!;

    /// <summary>The id of the adventure on the last event tile.</summary>
    public int eventId { get; private set; }

    public HDLimitData freeLimit { get; private set; } = null!;

    public HDLimitData rollLimit { get; private set; } = null!;

    /// <summary>
    /// The number on a die that is paid for and not yet walked; else 0. The board continues with it when it opens.
    /// </summary>
    public int ThrownStep { get; internal set; }

    /// <summary>Whether the player has landed on an event tile whose effect is still due.</summary>
    public bool IsAdventureDue { get; internal set; }

    public string redPointDiceTabKey => redPointKey + "DiceTab";

    public bool OffersFreeThrow => freeLimit.remainCount > 0 && parent.totalHdPoint >= freeLimit.config.unlockHDPoint;

    /// <summary>Whether the player's own days for earning dice are over, though the run goes on.</summary>
    public bool HasDiceSupplyEnded => parent.hasMaxDay && parent.remainDay < 0;

    /// <returns>Null if the piece is on no map.</returns>
    public HDDiceMapResult? addStep(int step, int maxStage, bool passReward = false)
    {
        if (curDiceMap?.addDice(step, passReward, getRewardRateByEventEffect(HDEventEffectType.reward)) is not { } result)
            return null;

        while (curDiceMap.status == HDDiceMapStatus.Finish)
        {
            EnterNextMap(maxStage);
            if (result.step < 1)
                break;

            var before = result.reward;
            result = curDiceMap.addDice(result.step, passReward, result.rate)!;
            result.reward?.AddList(before);
        }

        if (result.rate <= float.Epsilon)
            triggerRewardRateEffect(HDEventEffectType.reward);
        changeDiceStepAction?.Invoke();
        return result;
    }

    public void addEvent() => (eventId, IsAdventureDue) = (eventSequence.getCurrentId(), true);

    public void useFreeAdsCount() => freeLimit.useCount();

    public void useRollAdsCount() => rollLimit.useCount();

    public void reloadContent(int maxStage) => diceMapList.ForEach(map => map.reloadContent(this, maxStage));

    /// <summary>A copy in which each random costume is drawn from its pool.</summary>
    public SimpleRewardListConfig instantiateReward(SimpleRewardListConfig rawReward) =>
    [
        .. rawReward
            .Select(one => one.rewardType == SimpleRewardType.RandomVanity
                ? randomVanity.GetValueOrDefault(one.rewardId)?.getReward()
                : one)
            .OfType<SimpleRewardConfig>().Select(static one => one.copy()),
    ];

    /// <summary>The reward at the end of a map; null where it is drawn only on arrival.</summary>
    public SimpleRewardListConfig? LapRewardOf(HDDiceMapData map) => finishReward.GetValueOrDefault(map.id) switch
    {
        null => null,
        { status: HDFinishRewardStatus.Claim } again => config.loopReward.GetValueOrDefault(again.loopReward)?.reward,
        var first => first.reward,
    };

    /// <summary>Takes the reward at the end of a map: its own the first time, then one by chance. Null if there is none.</summary>
    public DiceEventData? ClaimLap(HDDiceMapData map)
    {
        if (finishReward.TryGetValue(map.id, out var own))
        {
            var reward = instantiateReward(LapRewardOf(map) ?? []);
            own.claim();
            return new(DiceEventKind.Lap, reward, map.Lap);
        }

        if (config.loopRewardList.getRandomOneByWeight() is not { reward.rewardList: [var least, ..] } drawn)
            return null;

        var count = (int)least.count + IntConvert.toCCRandomIndex(Math.Max(drawn.maxCount - (int)least.count, 0) + 1);
        var prize = new SimpleRewardConfig(least.rewardType, least.rewardId, count);
        return new(DiceEventKind.Lap, [prize], map.Lap, count < LapDoublingLimit);
    }

    internal void reloadDiceByData(Dictionary<string, object?>? saved)
    {
        randomVanity = LoadTable<HDDiceRewardConfig, HDDiceVanityRewardData>(saved, "dirv", config.randomVanity);
        finishReward = LoadTable<HDFinishRewardConfig, HDFinishRewardData>(saved, "difr", config.finishReward);
        diceMap = LoadTable<HDDiceMapConfig, HDDiceMapData>(saved, "dimap", config.diceMap);
        eventEffect = LoadTable<HDEventEffectConfig, HDEventEffectData>(saved, "eeft", config.eventEffect);
        eventEffectPool = LoadTable<HDEventEffectPoolConfig, HDEventEffectPoolData>(saved, "eeftp", config.eventEffectPool);
        (eventSequence, freeLimit, rollLimit) = (new(), new(), new());
        eventSequence.reloadData(saved.dictionaryValue("eseq"), config.eventSequence);
        freeLimit.reloadData(saved.dictionaryValue("difl"), config.freeLimit);
        rollLimit.reloadData(saved.dictionaryValue("dirl"), config.rollLimit);
        (eventEffectInstId, eventId) = (saved.intValue("eeid"), saved.intValue("eid"));
        (ThrownStep, IsAdventureDue) = (saved.intValue("thrown"), saved.boolValue("due"));

        diceMapList = [.. diceMap.Values];
        diceMapList.ForEach(map => map.parent = this);
        finishRewardList.ForEach(reward => reward.parent = this);
        FindPiece();
    }

    internal void saveDice()
    {
        (cacheData["difl"], cacheData["dirl"]) = (freeLimit.toCacheData(), rollLimit.toCacheData());
        cacheData["eseq"] = eventSequence.toCacheData();
        cacheData.setInt("eeid", eventEffectInstId);
        cacheData.setInt("eid", eventId);
        cacheData.setInt("thrown", ThrownStep);
        cacheData.setBool("due", IsAdventureDue);
    }

    internal void resetDice(int maxStage)
    {
        foreach (var pool in randomVanity.Values)
            pool.reset();
        foreach (var effect in eventEffect.Values)
            effect.clearInstanceData();
        diceMapList.ForEach(map => map.reset(maxStage));
        finishRewardList.ForEach(static reward => reward.reset());
        eventSequence.reset();
        (eventId, ThrownStep, IsAdventureDue) = (0, 0, false);
        FindPiece();
    }

    private void FindPiece() => curDiceMap = diceMapList.FindLast(static map => map.status == HDDiceMapStatus.Unlock);

    private void EnterNextMap(int maxStage)
    {
        RunningEffects.ForEach(static effect => effect.finishMap());
        curDiceMap = diceMapList[curDiceMap!.id % diceMapList.Count];
        curDiceMap.unlock(maxStage);
        if (finishReward.GetValueOrDefault(curDiceMap.id) is { status: HDFinishRewardStatus.Claim } again)
            again.setLoopReward(config.loopRewardList.getRandomOne()?.id ?? 0);
        changeDiceMapAction?.Invoke();
    }
}
