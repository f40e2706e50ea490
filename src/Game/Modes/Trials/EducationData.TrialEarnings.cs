namespace Game.State;

/// <summary>The results of trials with a score, also of a run that the end of the program has cut off: it counts as far as the player came.</summary>
partial class EducationData
{
    /// <returns>Whether the score is the player's best.</returns>
    public bool CountTrialScore(TrialData trial, double score, int level)
    {
        var isBest = trial.CountScore(score, level);
        Save(trial.dataRoot);
        return isBest;
    }

    /// <param name="earned">Null once the run has ended.</param>
    public void KeepTrialEarnings(TrialData trial, TrialEarnings? earned)
    {
        if (trial.Earned != earned)
            Change(trial, () => trial.Earned = earned);
    }

    private void PayInterruptedTrials()
    {
        var trials = chapterObjs.Values.Select(static trial => trial.dataRoot).OfType<TrialDataRoot>();
        foreach (var trial in trials.SelectMany(static root => root.dataList))
        {
            if (trial.Earned is not { } earned)
                continue;

            claimReward(instantiateReward(earned.Reward), new RewardChannel(trial.dataRoot.channel));
            CountTrialScore(trial, earned.Score, earned.Level);
            KeepTrialEarnings(trial, null);
        }
    }
}
