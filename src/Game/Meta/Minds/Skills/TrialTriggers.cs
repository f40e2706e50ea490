namespace Game.Meta;

/// <summary>Adds to the reward of each run of a trial.</summary>
/// <param name="trialKey">One of <see cref="MindTrial"/>; null for every trial except the arena.</param>
public abstract class MindSkillByTaskTrialWithResource(MindPay pay, string? trialKey = null) : MindSkillByTaskWithResource(pay)
{
    protected override void Listen() => Scope.Listen(mainData, it =>
    {
        it.updateTrialFinalRewardEvent += (trial, reward) =>
        {
            if (MindTrial.Fits(trial.dataRoot, trialKey))
                addResourceWithStatTask(reward);
        };
        it.checkTrialAdditionSourceEvent += (trial, sources) => ListAsSource(MindTrial.IsListed(trial, trialKey) ? sources : null);
    });
}

/// <summary>Counts runs of a trial, and adds to the reward of the run that completes a step.</summary>
/// <param name="trialKey">One of <see cref="MindTrial"/>; null for every trial except the arena.</param>
public abstract class MindSkillByTaskTrialCompleteWithResource(MindPay pay, string? trialKey = null)
    : MindSkillByTaskCompleteWithResource(pay)
{
    protected override void Listen() => Scope.Listen(mainData, it =>
    {
        it.updateTrialFinalRewardEvent += (trial, reward) =>
        {
            if (MindTrial.Fits(trial.dataRoot, trialKey))
                CountInto(reward);
        };
        it.checkTrialAdditionSourceEvent += (trial, sources) => ListAsSource(MindTrial.IsListed(trial, trialKey) ? sources : null);
    });
}

/// <summary>The keys of the trials that inner arts refer to.</summary>
public static class MindTrial
{
    public const string GoldTrial = "gold";
    public const string IronTrial = "iron";
    public const string Arena = "pvp";

    public static bool Fits(TrialDataRoot trial, string? wanted) => wanted == null ? trial.trialKey != Arena : trial.trialKey == wanted;

    /// <summary>Whether the trial's screen lists the art's bonus. The arena's screens list none.</summary>
    public static bool IsListed(TrialDataRoot trial, string? wanted) => wanted != Arena && Fits(trial, wanted);
}
