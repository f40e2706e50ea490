namespace Game.State;

/// <summary>Breakthroughs: for one charge, the hero skips a number of stages that he has won before.</summary>
public partial class EducationData
{
    /// <summary>A breakthrough gives honour for no more stages than this.</summary>
    public const int MaxConsiderStageOfBreakthrough = 8000;

    public event Action<SimpleRewardListConfig>? addBreakthroughRewardEvent;

    /// <summary>Raised with the target stage.</summary>
    public event Action<int>? breakthroughStartEvent;

    /// <summary>Raised with the number of skipped stages.</summary>
    public event Action<int>? breakthroughStopEvent;

    public BreakthroughData breakthroughData => BreakthroughDataHandler.Instance.dataRoot;

    public int maxSTCount => (int)getFloatProperty(BattleProperty.MaxSTCount);

    public double stStageRate => getProperty(BattleProperty.STStageRate);

    public bool CanUpgradeBreakthrough =>
        !breakthroughData.isMaxLevel && checkResourceEnough(Resource.Sutongwan, (long)breakthroughData.upgradeCost);

    /// <summary>Whether he has the pills for all remaining levels. Nothing else costs any.</summary>
    public bool HasAllPills => resourceCount(Resource.Sutongwan) >= breakthroughData.costNeedForMaxLevel;

    /// <summary>The number of stages that one breakthrough skips.</summary>
    public int getBreakthrougLevel(int maxStage)
    {
        var config = breakthroughData.config;
        var share = (stStageRate + config.stageRate) * (maxStage + 1);
        return getSTStage((int)(share + config.baseStage + config.levelStage * (breakthroughData.level - 1)));
    }

    public int getSTStage(int count) => count + (int)stStage;

    /// <summary>The target stage of a breakthrough from this stage; never above the player's highest.</summary>
    public int GetBreakthroughAim(int stage) =>
        Math.Min(stage + getBreakthrougLevel(chapterData!.maxStage), chapterData.maxStage);

    /// <summary>Whether this breakthrough costs its charge. Random, if the player has a chance for a free one.</summary>
    public bool checkCostSTEnergy() => noUseSTCntProbability == 0 || RandomSync.CCRANDOM_0_1 >= noUseSTCntProbability;

    /// <summary>Starts a breakthrough. The charge is only shown as spent until the reward is claimed.</summary>
    public void doBreakthroughAction(int aimStage)
    {
        if (checkCostSTEnergy())
            costEnergy(breakthroughData.config.energy, 1, "", onlyShow: true);
        breakthroughData.onBreakthrough();
        breakthroughStartEvent?.Invoke(aimStage);
        saveBreakthrough();
        saveEnergy();
    }

    /// <summary>Only the gold. The honour depends on a daily limit, which is checked when the breakthrough starts.</summary>
    public SimpleRewardListConfig previewBreakthroughReward(int startStage, int endStage) =>
        [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, GoldPerStage * Math.Max(0, endStage - startStage))];

    /// <summary>The gold and honour of a breakthrough. The caller gives them, and counts the honour then.</summary>
    public SimpleRewardListConfig addBreakthroughReward(int startStage, int endStage)
    {
        var reward = previewBreakthroughReward(startStage, endStage);
        var honor = getBreakthroughHonor(Math.Clamp(endStage - startStage, 0, MaxConsiderStageOfBreakthrough));
        if (honor > 0)
            reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Honor, honor));
        addBreakthroughRewardEvent?.Invoke(reward);
        return reward;
    }

    public void onBreakthroughStop(int stageCount) => breakthroughStopEvent?.Invoke(stageCount);

    /// <param name="replace">Sets the level instead of adding to it.</param>
    public void upgradeBreakthrough(int level = 1, bool replace = false)
    {
        breakthroughData.energyUpgradeData.upgradeLevel(level, replace);
        updateBreakthroughLimitCount();
        saveBreakthrough();
    }

    public void updateBreakthroughLimitCount()
    {
        breakthroughData.energyData.basic.updateLimit(maxSTCount + (int)breakthroughData.energyUpgradeData.effect, full: false);
        saveEnergy();
    }

    /// <param name="time">Seconds to add to the time until the next charge.</param>
    public void setBTExtraRefreshTime(int time) => SaveIf(breakthroughData.energyData.basic.setExtraRefreshTime(time), saveEnergy);

    public void saveBreakthrough() => addCacheData("breakthrough");

    private void startBreakthrough() => Scope.Listen(mainNode, it => it.startMainBattleEndEvent += updateBreakthroughLimitCount);
}
