namespace Game.State;

/// <summary>The dice boards. A move is paid and saved at once; the board shows it afterwards.</summary>
partial class EducationData
{
    private const int DieFaces = 6;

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
            if (map.claim() && content.ClaimLap(map) is { reward.count: > 0 } lap)
                GiveOfDice(hd, lap);
        }

        saveHD();
        return true;
    }

    public HDEventEffectInstance addDiceEvent(HDData hd, int effectId)
    {
        saveHD();
        return hd.currData!.EndAdventure(effectId);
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

    private void GiveOfDice(HDData hd, DiceEventData result)
    {
        var given = instantiateReward(result.reward);
        claimReward(given, hd.channel, temp: true);
        hdDiceRewardEvent?.Invoke(hd, result with { reward = given });
    }
}
