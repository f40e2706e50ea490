namespace Game.State;

/// <summary>What the trials give, and what raises it.</summary>
// TODO: trials - the rates of their kinds, those of other players and of hidden trials; offers after a defeat
public partial class EducationData
{
    /// <summary>Known before the player gets it.</summary>
    public event Action<TrialData, SimpleRewardListConfig>? updateTrialFinalRewardEvent;

    /// <summary>Whatever adds to this trial's reward puts itself on the list.</summary>
    public event Action<TrialDataRoot, List<SimpleRewardSource>>? checkTrialAdditionSourceEvent;

    /// <param name="rate">How much of it was done.</param>
    /// <param name="inMenu">It is only shown.</param>
    public SimpleRewardListConfig getTrialReward(TrialData trialData, double rate, bool passed, bool inMenu = false)
    {
        var reward = new SimpleRewardListConfig();
        if ((passed || inMenu) && !trialData.hadClaimFirstReward)
            reward.add(trialData.config.firstReward * 1);
        reward.add(trialData.config.reward * rate);
        reward.add(trialData.config.reward2 * rate);
        return reward;
    }

    public void updateTrialFinalReward(TrialData trialData, SimpleRewardListConfig reward) =>
        updateTrialFinalRewardEvent?.Invoke(trialData, reward);

    public void checkTrialAdditionSource(TrialDataRoot root, List<SimpleRewardSource> sources) =>
        checkTrialAdditionSourceEvent?.Invoke(root, sources);
}
