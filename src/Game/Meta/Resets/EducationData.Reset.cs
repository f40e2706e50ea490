namespace Game.State;

/// <summary>Resets: the hero goes back to the first stage, for a reward that grows with the stage that he had reached.</summary>
public partial class EducationData
{
    /// <summary>Higher stages give no more inner force.</summary>
    public const int MaxConsiderStageOfReset = 8000;

    /// <summary>Inner force for a pill or talent point that nothing takes any more.</summary>
    private const int ForceForUseless = 8;

    /// <summary>Used by the text of the rules for its example stage. The amounts come from a formula instead.</summary>
    public static readonly List<object?> InternalForceRewards =
    [
        .. new[] { (0, 30), (500, 40), (1000, 100), (2000, 220), (3000, 280), (4000, 420), (5000, 660), (6000, 800) }
            .Select(static band => new Dictionary<string, object?> { ["lv"] = band.Item1, ["cnt"] = band.Item2 }),
    ];

    public static readonly LevelCountListObject InternalForceRewardsObj = new(InternalForceRewards);

    public event Action? resetBeginEvent;

    public event Action? resetEndEvent;

    /// <summary>Raised with the reward of a reset, before the player gets it.</summary>
    public event Action<SimpleRewardListConfig>? setLastResetRewardAction;

    public int resetCount => resetData.count;

    public ResetData resetData => ResetDataHandler.Instance.dataRoot;

    /// <summary>The highest stage of the run before the last reset.</summary>
    public int resetStage { get; private set; }

    public SimpleRewardListConfig lastResetReward { get; private set; } = new();

    /// <summary>The reward for a reset now.</summary>
    public SimpleRewardListConfig NextResetReward => getResetReward(resetCount + 1, chapterData!.maxStageOfCurRun);

    /// <summary>Whether the next reset gives inner force. A run of few stages may still earn none.</summary>
    public bool NextResetGivesForce => GivesForce(resetCount + 1);

    /// <summary>Starts a reset. The battle shows it, then calls <see cref="onResetEnd"/>.</summary>
    public void reset(int stage)
    {
        resetStage = stage;
        resetBeginEvent?.Invoke();
    }

    public int getResetTargetStage(int stage) => 0;

    public double getResetContributionReward() => 15;

    public double getResetInternalForceReward(int stage) => (Math.Min(stage, MaxConsiderStageOfReset) + 1) / 10 * 3;

    /// <param name="resetCount">The number of the reset, from 1.</param>
    /// <param name="stage">The highest stage of the run.</param>
    public SimpleRewardListConfig getResetReward(int resetCount, int stage)
    {
        var reward = resetData.config.RewardsOf(resetCount);
        Add(Resource.Gold, ((stage + 200) * GoldPerStage + resetGetCoinCount) * (1 + resetGetCoinRate));
        if (!HasAllContribution)
            Add(Resource.Contribution, getResetResourceForSectBook(getResetContributionReward()));
        if (GivesForce(resetCount))
            Add(Resource.InternalForce, getResetGetResourceForMind(getResetInternalForceReward(stage)));
        ReplaceUseless(reward);
        return reward;

        void Add(int resource, double count)
        {
            if (count > 0)
                reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, resource, count));
        }
    }

    private bool GivesForce(int resetCount) =>
        unlockSystemDataRoot.mindUnlockData.config is { enable: true } minds && resetCount >= minds.count;

    /// <summary>
    /// Saves price, reward and cooldown in the same frame as the new stage, so that a reset is saved either completely or not at
    /// all.
    /// </summary>
    public void onResetEnd()
    {
        saveEnergyTempCount(Energy.Reset);
        resetData.startReset();
        resetData.addCount(1);
        lastResetReward = getResetReward(resetCount, resetStage);
        setLastResetRewardAction?.Invoke(lastResetReward);
        ReplaceUseless(lastResetReward); // inner arts may have added talent points
        claimReward(lastResetReward, RewardChannel.Reset, temp: true);
        saveReset();
        StatManager.gt_reset(chapterData?.stage ?? 0, resetStage);
        resetEndEvent?.Invoke();
        statLW(new TaskParameters());
        registerResetMessage();
    }

    /// <param name="time">Seconds.</param>
    public void decreaseResetCooldown(int time, bool viewAds = false)
    {
        resetData.decreaseCooldown(time, viewAds);
        saveReset();
    }

    public void viewReset() => SaveIf(resetData.view(), saveReset);

    public void saveReset() => addCacheData("reset");

    /// <summary>Schedules a notification for the time when the reset energy is full.</summary>
    public void registerResetMessage()
    {
        NotificationManager.Instance.CancelNotification(UTNotificationId.Reset);
        if (!unlockSystemDataRoot.resetUnlockData.isUnlock || energyBasicData(Energy.Reset) is not { } energy)
            return;

        if (energy.SecondsToFull > 10)
        {
            var text = LocalizedUtils.StringForKey("体力已经回满，快来领悟吧！");
            NotificationManager.Instance.CreateScheduledNotifications(energy.SecondsToFull, "", text, UTNotificationId.Reset);
        }
    }

    private void ReplaceUseless(SimpleRewardListConfig reward)
    {
        var useless = reward.Where(one => !IsOfUse(one)).ToList();
        if (useless.Count == 0)
            return;

        reward.removeAll(useless.Contains);
        reward.addResource2(Resource.InternalForce, ForceForUseless * useless.Sum(static one => one.count), "useless", source: null);
    }

    private void startReset() => Scope.Listen(mainNode, it => it.startMainBattleEndEvent += updateResetEnergyLimit);
}
