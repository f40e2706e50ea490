namespace Game.State;

/// <summary>The events with a ranked trial: their points, and what those buy.</summary>
partial class EducationData
{
    public TrialHDDataRoot? trialHDDataRoot => TrialHDDataHandler.Instance.dataRoot;

    public void saveTrialHD() => addCacheData(EduModule.TrialHD);

    public void viewTrialHdRewardStatus(TrialHDData data)
    {
        if (data.viewReward())
            saveTrialHD();
    }

    /// <summary>The caller has looked at limit and price.</summary>
    /// <returns>What was given.</returns>
    public SimpleRewardListConfig claimTrialHDReward(TrialHDRewardData reward, TrialHDData data, int claimCount = 1)
    {
        reward.claimReward(claimCount);
        data.removeCount(claimCount * reward.config.cost);
        return GiveOfEvent(data, reward.config.reward * claimCount);
    }

    private void addTrialHDCount(int count, int trialHD)
    {
        if (trialHDDataRoot?.getData(trialHD) is not { } data)
            return;

        data.addCount(count);
        saveTrialHD();
    }

    private void startTrialHD()
    {
        var events = trialHDDataRoot?.dataList ?? [];
        BindToTrials(events);
        events.ForEach(static data => data.updateRewardViewStatus());
        Scope.Listen(this, it => it.EventRenewed += data => (data as TrialHDData)?.SellOutWhatHeOwns(this));
    }
}
