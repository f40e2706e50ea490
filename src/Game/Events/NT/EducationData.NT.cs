namespace Game.State;

/// <summary>The newcomers' pass. Nothing reports to its tasks; its rows are claimed by <c>ClaimOnTrack</c>.</summary>
partial class EducationData
{
    /// <summary>The pass was bought. Carries the rewards that are given at once.</summary>
    public event Action<SimpleRewardListConfig>? claimNTPaidRewardEvent;

    public NTDataRoot ntDataRoot => NTDataHandler.Instance.dataRoot;

    public void saveNT() => addCacheData(EduModule.NT);

    public void addNTCount(int count)
    {
        ntDataRoot.active.addCount(count);
        saveNT();
    }

    public void claimNTTask(NTTaskData task)
    {
        if (!task.claim())
            return;

        addNTCount(task.singleConfig.active);
        task.checkNext();
    }

    public bool paidNT(IAPInstance? order = null)
    {
        if (ntDataRoot?.currData is not { } table)
            return false;

        ntDataRoot.Buy(order?.orderId ?? -1);
        var given = instantiateReward(table.config.paidReward);
        claimReward(given, new RewardChannel(RewardChannel.NoviceTask, iapOrderId: ntDataRoot.iapOrderId), temp: true);
        saveNT();
        claimNTPaidRewardEvent?.Invoke(given);
        return true;
    }

    private void startNT() => Sell(ShopProductType.NoviceTask, (order, _) => paidNT(order));
}
