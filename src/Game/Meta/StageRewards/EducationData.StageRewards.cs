namespace Game.State;

/// <summary>The one-time rewards of the main stages.</summary>
partial class EducationData
{
    private const int LastInList = 999999;

    public StageRewardDataRoot stageRewardDataRoot => StageRewardDataHandler.Instance.dataRoot;

    /// <summary>The rewards that the player can look at, ascending by stage.</summary>
    public List<StageRewardData> getStageRewardList(bool ignoreHide) =>
        stageRewardDataRoot.dataList.FindAll(reward => reward.id <= LastInList && !(ignoreHide && reward.config.hide));

    /// <inheritdoc cref="StageRewardDataRoot.Offer"/>
    public StageRewardData? getFirstUnclaimedStageReward(int stage, int triggerType) => stageRewardDataRoot.Offer(stage, triggerType);

    /// <inheritdoc cref="StageRewardDataRoot.Claim"/>
    public void setStageRewardClaimed(StageRewardData? reward, int optionId = -1)
    {
        if (reward == null)
            return;

        stageRewardDataRoot.Claim(reward);
        saveStageReward();
    }

    public void setStageRewardRedPoint() => SaveIf(stageRewardDataRoot.setRedPoint(), saveStageReward);

    public void viewStageReward() => SaveIf(stageRewardDataRoot.view(), saveStageReward);

    public void saveStageReward() => addCacheData("stageReward");

    /// <summary>
    /// Gives what an update has moved to an earlier stage, and closes rewards that are useless for a player who is past their stage.
    /// </summary>
    private void startStageReward()
    {
        GiveMovedRewards();
        foreach (var reward in stageRewardDataRoot.dataList)
        {
            var config = reward.config;
            if (!reward.claimed && !config.stageRange && config.closeByGTStage && config.stageId < (chapterData?.maxStage ?? 0))
                setStageRewardClaimed(reward);
        }
    }

    /// <summary>
    /// A player may have claimed the reward of a stage when it was still another one. He gets the pieces and books that he has never had.
    /// </summary>
    private void GiveMovedRewards()
    {
        foreach (var reward in stageRewardDataRoot.dataList.Where(static reward => reward.claimed))
        {
            var missed = new SimpleRewardListConfig();
            foreach (var one in reward.config.reward)
            {
                if (HasNeverHad(one))
                    missed.add(one);
            }

            if (missed.count > 0)
                claimRewardByInstantiate(missed, RewardChannel.StageReward);
        }
    }

    private bool HasNeverHad(SimpleRewardConfig reward) => reward.rewardType switch
    {
        SimpleRewardType.Equipment => equipmentDataRoot?.getData(reward.rewardId) is { obtained: false },
        SimpleRewardType.Book => IsNewBook(reward.rewardId),
        _ => false,
    };
}
