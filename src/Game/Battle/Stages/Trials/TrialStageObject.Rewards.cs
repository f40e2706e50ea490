namespace Game.Battle;

/// <summary>What a trial gives: nothing for each foe, all of it at the end.</summary>
public partial class TrialStageObject
{
    public const string ExtraKey = "doubleReward";

    /// <summary>The player owns what doubles the rewards of this trial.</summary>
    public bool doubleReward { get; protected set; }

    public bool threeReward { get; protected set; }

    /// <summary>Whether a run that the player gives up now counts as won.</summary>
    protected virtual bool WinsByGivingUp => false;

    public void startResource()
    {
        energy = trialData.energy;
        rewardTime = trialData.rewardTime;
        var (key, owned) = (trialData.dataRoot.trialKey, mainData.propDataRoot);
        var isChipTrial = TrialKey.IsChipTrial(key);
        threeReward = isChipTrial && owned.threeChipTrialReward;
        doubleReward = key switch
        {
            TrialKey.Iron => owned.doubleIronTrialReward,
            TrialKey.Gold => owned.doubleGoldTrialReward,
            TrialKey.Pvp => owned.doublePvpTrialReward,
            _ => isChipTrial && owned.doubleChipTrialReward,
        };
    }

    /// <summary>Prepares a trial that isn't played: it then gives the reward of a perfect run.</summary>
    public virtual void PrepareSweep()
    {
        startResource();
        (totalHealth, curHealth) = (100, 0);
    }

    public override void updateStageResourceRate()
    {
        rewardGold = rewardHonor = rewardBattleGold = 0;
        ShareAmongFoes();
    }

    public override void collectHonor(Foe foe, double honor, LeaveBattleType leaveBattleType, bool needAni) { }

    /// <param name="preview">The reward is only shown, not paid.</param>
    public virtual SimpleRewardListConfig getReward(bool passed, bool preview = false)
    {
        // The reward for this trial's boss depends on the share of health that he has lost.
        var rate = trialData.chapterMode == ChapterMode.Trial4 && totalHealth > 0 ? (totalHealth - curHealth) / totalHealth : passed ? 1 : 0;
        return getReward(rate, passed, preview);
    }

    /// <param name="rate">The share of the trial that was completed.</param>
    public virtual SimpleRewardListConfig getReward(double rate, bool passed, bool preview = false)
    {
        if (rate == 0)
            return new SimpleRewardListConfig();

        var level = trialData.config;
        SimpleRewardListConfig reward;
        if (level.rewardType == TrialRewardType.RandomOne)
        {
            reward = new SimpleRewardListConfig();
            if (!trialData.hadClaimFirstReward)
                reward.add(level.firstReward * 1);
            AddOneOf(level.reward);
            AddOneOf(level.reward2);
        }
        else
        {
            reward = mainData.getTrialReward(trialData, rate, passed);
        }

        if (passed)
            reward.add(level.getStageRewardConfig((mainData.chapterData?.maxStage ?? 0) + 1)?.reward);
        reward = reward.deepCopy(); // some entries are the configuration's own, and what follows changes them
        return WithBonuses(reward, preview);

        void AddOneOf(SimpleRewardListConfig list)
        {
            if (list.rewardList.getRandomOne() is { } one)
                reward.rewardList.Add(one);
        }
    }

    /// <summary>What the run has earned so far; null if it can go on after a restart, or costs nothing.</summary>
    protected virtual TrialEarnings? Earned => null;

    /// <summary>Saves that for the case that the program ends during the run.</summary>
    public virtual void KeepEarned()
    {
        if (Earned is { } earned)
            mainData.KeepTrialEarnings(trialData, earned);
    }

    /// <summary>What the player keeps if he gives up now, without the bonuses that only the result adds.</summary>
    public virtual SimpleRewardListConfig PreviewGivingUp()
    {
        SimpleRewardListConfig kept = [];
        for (var i = 0; i < rewardTime; i++)
            kept.add(getReward(WinsByGivingUp, preview: true));
        kept.merge();
        return kept;
    }

    public virtual SimpleRewardListConfig getDisplayReward(SimpleRewardListConfig config) => config.shadowCopy();

    public virtual string getRewardDesc(bool passed) => trialData.chapterMode == ChapterMode.Trial4 && !passed
        ? LocalizedUtils.StringForKey("未能击杀头目，根据本局伤害可获得：")
        : LocalizedUtils.Format("第{0}层{1}奖励", trialData.id, trialData.config.localizedName);

    /// <summary>More details for the window with the result, if there are any.</summary>
    public virtual UIComponent? getRewardResultNode(bool passed) => null;

    /// <summary>Merges the list, and adds the bonuses from inner arts and boosts.</summary>
    protected SimpleRewardListConfig WithBonuses(SimpleRewardListConfig reward, bool preview)
    {
        reward.merge();
        if (!preview)
            mainData.updateTrialFinalReward(trialData, reward);
        updateDoubleReward(reward);
        return reward;
    }

    protected void updateDoubleReward(SimpleRewardListConfig reward)
    {
        foreach (var one in reward.rewardList)
        {
            if (one.rewardType != SimpleRewardType.Resource || one.rewardId == Resource.PvpScore)
                continue;

            var count = one.count;
            if (doubleReward)
                one.addExtraCount(ExtraKey, count, null);
            if (threeReward)
                one.addExtraCount(ExtraKey, count * 2, null);
        }
    }
}
