namespace Game.State;

/// <summary>Counts the tasks of the battle pass, converts them to points, and sells the paid track.</summary>
partial class EducationData
{
    private readonly Dictionary<int, List<BPTaskData>> bptaskDatas = [];

    public event Action<BPTaskData>? bpTaskCompleteEvent, bpTaskClaimEvent;

    /// <summary>Gets null if the paid track was unlocked by a reward.</summary>
    public event Action<IAPInstance?>? paidBpAction;

    /// <summary>Gets the rewards that came with the purchase.</summary>
    public event Action<SimpleRewardListConfig>? claimBPPaidRewardEvent;

    public event Action? paidBpFailEvent;

    public BPDataRoot bpDataRoot => BattlePassDataHandler.Instance.dataRoot;

    /// <summary>The battle pass and the stage passes, which share a window and a button that claims all.</summary>
    public IReadOnlyList<IRewardSourceRoot> Passes => [bpDataRoot, .. wybzDataRoots.Values];

    public UnlockSystemData bpUnlockSystemData => unlockSystemDataRoot.battlePassData;

    public void saveBattlePass() => addCacheData(EduModule.BattlePass);

    /// <returns>The points for the task; 0 if it is not completed.</returns>
    public int claimBPTask(BPTaskData task)
    {
        if (!task.claim())
            return 0;

        var points = task.singleConfig.active;
        addBPCount(points);
        task.checkNext();
        checkNextBPTask(task);
        bpTaskClaimEvent?.Invoke(task);
        return points;
    }

    /// <summary>Claims one step of each task.</summary>
    public int claimAllBpTask() => bpDataRoot.currData?.taskList.Sum(claimBPTask) ?? 0;

    public bool claimBPRewardByFree(BPRewardData row) => ClaimOnTrack(bpDataRoot, row, RewardTrack.Free);

    public bool claimBPRewardByPaid(BPRewardData row) => ClaimOnTrack(bpDataRoot, row, RewardTrack.Paid);

    public void addBPCount(int count)
    {
        bpDataRoot.active.addCount(count);
        saveBattlePass();
    }

    public void updateBattlePassPrevLevel()
    {
        bpDataRoot.active.updatePrevLevel();
        saveBattlePass();
    }

    /// <returns>False while there is no season.</returns>
    public bool paidBP(IAPInstance? order = null)
    {
        if (bpDataRoot.currData is not { } season)
            return false;

        var (orderId, reward) = (order?.orderId ?? -1, instantiateReward(season.config.paidReward));
        bpDataRoot.cycle.Buy(RewardTrack.Paid, orderId);
        claimReward(reward, new RewardChannel(RewardChannel.BattlePass, iapOrderId: orderId), temp: true);
        saveBattlePass();
        paidBpAction?.Invoke(order);
        claimBPPaidRewardEvent?.Invoke(reward);
        return true;
    }

    public void testResetBp()
    {
        bpDataRoot.reset();
        saveBattlePass();
    }

    public void statXLD(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.XLD);

    public void statXLDByMax() =>
        statXLD(new TaskParameters(trainingDataRoot?.dataList.Max(static training => (int?)training.level) ?? 0));

    private void startBattlePass()
    {
        if (bpDataRoot == null)
            return; // the module is not listed

        Sell(ShopProductType.battlePass, (order, _) => paidBP(order), _ => paidBpFailEvent?.Invoke());
        Scope.Listen(this, it => it.statAction += statBPTask);
        Scope.Listen(bpDataRoot, it =>
        {
            it.startAction += reloadBPTaskData;
            it.SeasonEnding += MailSeason;
        });
        Scope.OnceUnlocked(bpUnlockSystemData, unlockBPSystem);
        reloadBPTaskData();
    }

    private void unlockBPSystem() => SaveIf(bpDataRoot.unlock(), saveBattlePass);

    private void FollowBattlePassSeason() => SaveIf(bpDataRoot is { isUnlock: true } && bpDataRoot.setNextBP(), saveBattlePass);

    private void MailSeason()
    {
        while (claimAllBpTask() > 0) { } // what he has done raises his level, also if he hasn't taken the points
        MailGoals(bpDataRoot.AsGoals(), bpDataRoot.module, "圣火令补发", "本期圣火令已结束，您有未领取的奖励见附件，请及时查收。");
    }

    private void reloadBPTaskData()
    {
        bptaskDatas.Clear();
        if (bpDataRoot is not { isUnlock: true, currData: { } season })
            return;

        foreach (var ofType in season.taskList.GroupBy(static task => task.taskType))
            bptaskDatas[ofType.Key] = [.. ofType];
        statXLDByMax();
    }

    private void statBPTask(TaskParameters ps)
    {
        if (!bptaskDatas.TryGetValue(ps.type, out var tasks))
            return;

        foreach (var task in tasks)
        {
            if (task.statCount(ps) == CalResult.Complete)
                bpTaskCompleteEvent?.Invoke(task);
        }

        saveBattlePass();
    }

    /// <summary>A new step that requires a training level is checked at once.</summary>
    private void checkNextBPTask(BPTaskData task)
    {
        if (task.taskType == TaskType.XLD)
            statXLDByMax();
    }
}
