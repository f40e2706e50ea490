namespace Game.State;

/// <summary>Unlocks the stage passes, raises their levels with the best stage, and sells their two paid tracks.</summary>
partial class EducationData
{
    /// <summary>A track was opened. Carries the module, and the order if there was one.</summary>
    public event Action<string, IAPInstance?>? paidWYBZAction, paidWYBZ2Action;

    /// <summary>A track was opened. Carries the module, and the rewards that are given at once.</summary>
    public event Action<string, SimpleRewardListConfig>? claimWYBZPaidRewardEvent, claimWYBZPaid2RewardEvent;

    public event Action<string>? paidWYBZFailAction, paidWYBZ2FailAction;

    /// <summary>The stage passes by module.</summary>
    public Dictionary<string, WYBZDataRoot> wybzDataRoots { get; } = [];

    public void saveWYBZ(string eduModule) => addCacheData(eduModule);

    public bool paidWYBZ(string eduModule, IAPInstance? order = null) =>
        BuyStageTrack(eduModule, RewardTrack.Paid, order, paidWYBZAction, claimWYBZPaidRewardEvent);

    public bool paidWYBZ2(string eduModule, IAPInstance? order = null) =>
        BuyStageTrack(eduModule, RewardTrack.Paid2, order, paidWYBZ2Action, claimWYBZPaid2RewardEvent);

    public void updateWYBZPrevLevel(string eduModule)
    {
        wybzDataRoots[eduModule].active.updatePrevLevel();
        saveWYBZ(eduModule);
    }

    public void updateWYBZCount()
    {
        if (chapterData is not { } road)
            return;

        var stage = road.maxStage + (road.status == ChapterStatus.Pass ? 1 : 0);
        foreach (var pass in wybzDataRoots.Values)
        {
            if (pass.active.totalCount == stage)
                continue;

            pass.active.setCount(stage);
            saveWYBZ(pass.module);
        }
    }

    private void startWYBZ()
    {
        wybzDataRoots.Clear();
        foreach (var (module, handler) in WYBZUtils.dataHandlerDict)
        {
            if (handler.dataRoot is not { } pass)
                continue;

            wybzDataRoots[module] = pass;
            Sell(handler.shopProductType, (order, _) => paidWYBZ(module, order), _ => paidWYBZFailAction?.Invoke(module));
            Sell(handler.shopProductType2, (order, _) => paidWYBZ2(module, order), _ => paidWYBZ2FailAction?.Invoke(module));
            Scope.OnceUnlocked(unlockSystemDataRoot.getDataByKey(module), () => unlockWYBZSystem(pass));
        }

        updateWYBZCount();
        Scope.Listen(chapterData, it => it.updateAction += updateWYBZCount);
    }

    private void unlockWYBZSystem(WYBZDataRoot pass)
    {
        if (pass.isUnlock)
            return;

        pass.unlock();
        updateWYBZCount(); // the cycle begins at level 0, whatever stages are behind the player
        saveWYBZ(pass.module);
    }

    /// <summary>
    /// Opens a track. A pass that is still locked is unlocked with it, so that a track from a reward is not lost.
    /// </summary>
    private bool BuyStageTrack(
        string eduModule, RewardTrack track, IAPInstance? order, Action<string, IAPInstance?>? paid,
        Action<string, SimpleRewardListConfig>? given)
    {
        var pass = wybzDataRoots[eduModule];
        unlockWYBZSystem(pass);
        if (pass.currData is not { } table)
            return false;

        var (orderId, reward) = (order?.orderId ?? -1, instantiateReward(table.config.BonusOf(track)));
        claimReward(reward, new RewardChannel(RewardChannel.WYBZ, iapOrderId: orderId), temp: true);
        pass.cycle.Buy(track, orderId);
        saveWYBZ(eduModule);
        paid?.Invoke(eduModule, order);
        given?.Invoke(eduModule, reward);
        return true;
    }
}
