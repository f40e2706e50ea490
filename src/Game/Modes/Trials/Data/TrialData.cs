namespace Game.Modes;

// TODO: trials
public sealed class TrialData : SimpleChapterData<TrialConfig, TrialData>
{
    /// <summary>The trial that it is a level of.</summary>
    public TrialDataRoot dataRoot { get; internal set; } = null!;

    /// <summary>Only who has won it once can be rewarded several times at once.</summary>
    public int rewardTime => isUnlocked && hadClaimFirstReward ? dataRoot.rewardTime : 1;

    public int energy => rewardTime * config.energy;
}
