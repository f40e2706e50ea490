namespace Game.State;

/// <summary>What the stages of the main line give once.</summary>
partial class EducationData
{
    private const int LastInList = 999999;

    public StageRewardDataRoot stageRewardDataRoot => StageRewardDataHandler.Instance.dataRoot;

    /// <summary>What the player can look at, in the order of the stages.</summary>
    public List<StageRewardData> getStageRewardList(bool ignoreHide) =>
        stageRewardDataRoot.dataList.FindAll(reward => reward.id <= LastInList && !(ignoreHide && reward.config.hide));

    /// <summary>The first one that waits for the player at a stage.</summary>
    /// <param name="triggerType">One of <see cref="StageRewardTriggerType"/>.</param>
    public StageRewardData? getFirstUnclaimedStageReward(int stage, int triggerType)
    {
        foreach (var reward in stageRewardDataRoot.dataList)
        {
            if (reward.claimed || reward.config.triggerType != triggerType || !reward.checkStageMatch(stage))
                continue;

            reward.claimStage = stage;
            return reward;
        }

        return null;
    }

    /// <summary>With all that he no longer gets then.</summary>
    public void setStageRewardClaimed(StageRewardData? reward, int optionId = -1)
    {
        while (reward != null)
        {
            reward.claim();
            if (reward.claimStage > stageRewardDataRoot.maxClaimedRewardStage)
                stageRewardDataRoot.updateMaxClaimedRewardStage(reward.claimStage);
            saveStageReward();

            // One that is claimed already has closed what hangs on it, and two may name each other.
            var closed = stageRewardDataRoot.getData(reward.config.triggerCloseId);
            reward = closed?.claimed == true ? null : closed;
        }
    }

    public void setStageRewardRedPoint()
    {
        if (stageRewardDataRoot.setRedPoint())
            saveStageReward();
    }

    public void viewStageReward()
    {
        if (stageRewardDataRoot.view())
            saveStageReward();
    }

    public void saveStageReward() => addCacheData("stageReward");

    /// <summary>Some make no sense any more for whoever has come further.</summary>
    private void startStageReward()
    {
        foreach (var reward in stageRewardDataRoot.dataList)
        {
            var config = reward.config;
            if (!reward.claimed && !config.stageRange && config.closeByGTStage && config.stageId < (chapterData?.maxStage ?? 0))
                setStageRewardClaimed(reward);
        }
    }
}
