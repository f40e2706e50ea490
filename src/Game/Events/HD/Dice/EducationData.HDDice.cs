namespace Game.State;

/// <summary>The dice boards. A move is paid and saved at once; the board shows it afterwards.</summary>
partial class EducationData
{
    private const int DieFaces = 6;

    /// <summary>A random lap reward can be doubled if its amount is below this.</summary>
    private const int LapDoublingLimit = 30;

    /// <summary>Raised for each result of a move.</summary>
    public event Action<HDData, DiceEventData>? hdDiceRewardEvent;

    /// <summary>Throws the die. The caller takes the die, or counts the tea break.</summary>
    public void ThrowDie(HDData hd)
    {
        hd.currData!.ThrownStep = IntConvert.toCCRandomIndex(DieFaces) + 1;
        saveHD();
    }

    /// <returns>Whether the piece has moved.</returns>
    public bool addDiceStep(HDData hd, int step, bool passReward = false)
    {
        var content = hd.currData!;
        content.ThrownStep = 0;
        if (content.addStep(step, chapterData?.maxStage ?? 0, passReward) is not { } result)
        {
            Log.Error("找不到骰子结果，数据异常");
            return false;
        }

        if (result.reward is { count: > 0 } reward)
        {
            var canDouble = !passReward && result.rewardData is { canMulReward: true, rewardConfig.canDoubleAds: true };
            GiveOfDice(hd, new(DiceEventKind.Tile, reward, canDoubleAds: canDouble));
        }

        if (result.rewardData?.type == HDDiceRewardType.Event)
        {
            content.addEvent();
            hdDiceRewardEvent?.Invoke(hd, new(DiceEventKind.Adventure, []));
        }

        foreach (var map in content.diceMapList)
        {
            if (map.claim() && ClaimLap(content, map) is { reward.count: > 0 } lap)
                GiveOfDice(hd, lap);
        }

        saveHD();
        return true;
    }

    public HDEventEffectInstance addDiceEvent(HDData hd, int effectId)
    {
        var content = hd.currData!;
        content.IsAdventureDue = false;
        var instance = content.addEffect(effectId);
        if (instance.config.type == HDEventEffectType.diceReward && content.curDiceMap is { } map)
        {
            for (var left = instance.config.count; left > 0; left--)
                map.getRewardByIndex(map.index)?.updateRate(instance.config.rate);
            triggerDiceEventEffect(instance);
        }

        saveHD();
        return instance;
    }

    public void triggerDiceEventEffect(HDEventEffectInstance ins)
    {
        ins.trigger();
        saveHD();
    }

    public void addDiceFreeAdsCount(HDData hd)
    {
        hd.currData!.useFreeAdsCount();
        saveHD();
    }

    public void addDiceRollAdsCount(HDData hd)
    {
        hd.currData!.useRollAdsCount();
        saveHD();
    }

    private static DiceEventData? ClaimLap(HDContentData content, HDDiceMapData map)
    {
        if (content.finishReward.TryGetValue(map.id, out var own))
        {
            var reward = content.instantiateReward(content.LapRewardOf(map) ?? []);
            own.claim();
            return new(DiceEventKind.Lap, reward, map.Lap);
        }

        if (content.config.loopRewardList.getRandomOneByWeight() is not { reward.rewardList: [var least, ..] } drawn)
            return null;

        var count = (int)least.count + IntConvert.toCCRandomIndex(Math.Max(drawn.maxCount - (int)least.count, 0) + 1);
        var prize = new SimpleRewardConfig(least.rewardType, least.rewardId, count);
        return new(DiceEventKind.Lap, [prize], map.Lap, count < LapDoublingLimit);
    }

    private void GiveOfDice(HDData hd, DiceEventData result)
    {
        var given = instantiateReward(result.reward);
        claimReward(given, hd.channel, temp: true);
        hdDiceRewardEvent?.Invoke(hd, result with { reward = given });
    }
}
