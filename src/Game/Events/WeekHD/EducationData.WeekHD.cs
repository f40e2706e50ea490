namespace Game.State;

/// <summary>The weekly boss events: their periods, coins, exchange, gifts for packs, and the sale of their pass.</summary>
partial class EducationData
{
    /// <summary>A track of the pass was bought. Carries the rewards that are given at once.</summary>
    public event Action<SimpleRewardListConfig>? paidWeekHDBPSuccEvent;

    public event Action? paidWeekHDBPFailEvent;

    public WeekHDDataRoot? weekHDDataRoot => WeekHDDataHandler.Instance.dataRoot;

    /// <summary>The event that receives all coins of the weekly boss events.</summary>
    public WeekHDData? weekHDData3 => weekHDDataRoot?.getData(3);

    public void saveWeekHD() => addCacheData(EduModule.WeekHD);

    public void addWeekHDCount(int count, WeekHDData hdData) => AddPoints(hdData, count);

    /// <inheritdoc cref="TakePoints"/>
    public void removeWeekHDCount(int count, WeekHDData hdData) => TakePoints(hdData, count);

    /// <summary>Buys units of an offer, at most as many as are left. The caller has checked that the player can pay.</summary>
    /// <returns>The rewards given.</returns>
    public SimpleRewardListConfig claimWeekHDReward(WeekHDStoreRewardData reward, WeekHDData hdData, int claimCount)
    {
        claimCount = Math.Min(claimCount, reward.remainCount);
        if (claimCount < 1)
            return [];

        reward.claimReward(claimCount);
        var price = claimCount * reward.config.cost;
        if (reward.ResourceId == Resource.WeekHDPoint)
            removeWeekHDCount(price, hdData);
        else
            costResource(reward.ResourceId, price);
        return GiveOfEvent(hdData, reward.config.reward * claimCount);
    }

    /// <returns>The rewards given; null if there is nothing to claim.</returns>
    public SimpleRewardListConfig? claimWeekHDRewardStage(WeekHDRewardStageData stage) =>
        SaveIf(stage.claim(), saveWeekHD) ? GiveOfWeekHD(stage.Reward) : null;

    /// <returns>False if there is no such event, or if it has no pass now.</returns>
    public bool paidWeekHDBP(int id) => BuyWeekHDTrack(id, RewardTrack.Paid);

    public bool paid2WeekHDBP(int id) => BuyWeekHDTrack(id, RewardTrack.Paid2);

    public void paidWeekHDBPFail() => paidWeekHDBPFailEvent?.Invoke();

    private void startWeekHD()
    {
        Scope.Listen(hdUnlockSystemData, it => it.unlockSystemAction += _ => unlockWeekHDSystem());
        Scope.Listen(this, it => it.buyStoreItemSuccEvent += (item, _) => onWeekHDBuyStoreItemSucc(item));
        foreach (var reward in weekHDDataRoot?.dataList.SelectMany(static data => data.rewards.Values) ?? [])
            reward.reload(storeDataRoot);

        // The products do not name their event: only this one has a pass.
        Sell(ShopProductType.WeekHD1P1, (_, _) => paidWeekHDBP(3), _ => paidWeekHDBPFail());
        Sell(ShopProductType.WeekHD1P2, (_, _) => paid2WeekHDBP(3), _ => paidWeekHDBPFail());
    }

    /// <summary>Called after each answer about the events' times, and when the events unlock.</summary>
    private void unlockWeekHDSystem()
    {
        if (!AreEventsUnlocked || weekHDDataRoot is not { } root)
            return;

        foreach (var data in root.dataList)
        {
            data.unlock();
            if (data.setNext(this))
                TellEventRenewed(data);
        }

        saveWeekHD();
    }

    private void onWeekHDBuyStoreItemSucc(StoreItemData item) =>
        SaveIf(weekHDDataRoot?.dataList.Count(data => data.buyStoreItem(item)) > 0, saveWeekHD);

    private void addWeekHDCount(int count)
    {
        if (weekHDData3 is { } data)
            addWeekHDCount(count, data);
    }

    private bool BuyWeekHDTrack(int id, RewardTrack track)
    {
        if (weekHDDataRoot?.getData(id)?.curBPData is not { } pass)
            return false;

        pass.Buy(track);
        saveWeekHD();
        var given = GiveOfWeekHD(pass.config.BonusOf(track));
        paidWeekHDBPSuccEvent?.Invoke(given);
        return true;
    }

    private SimpleRewardListConfig GiveOfWeekHD(SimpleRewardListConfig reward)
    {
        var given = instantiateReward(reward);
        claimReward(given, new RewardChannel(RewardChannel.WeekHD), temp: true);
        return given;
    }
}
