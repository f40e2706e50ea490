using Messages;

namespace Game.Social;

/// <summary>The clan's boss, and the player's reward for a week.</summary>
partial class ClanData
{
    public ClanTrialData trial { get; private set; } = null!;

    /// <summary>The trial whose waves are the bosses.</summary>
    public TrialDataRoot? trialDataRoot { get; set; }

    /// <summary>His result in the last finished week.</summary>
    public ClanTrialSelfData curr { get; private set; } = null!;

    public ClanTrialGetRewardModel? getRewardModel { get; private set; }

    /// <summary>The last week whose reward he has claimed.</summary>
    [Saved("prp")] public int prevRewardPeriod { get; set; }

    /// <returns>Null for a boss that this version of the game doesn't have.</returns>
    public ClanBoss? BossOf(int bossId) =>
        trialDataRoot?.config.wave.GetValueOrDefault(bossId) is { } wave ? new ClanBoss(wave) : null;

    /// <returns>Whether a reward can be claimed now.</returns>
    public bool reloadByGetRewardModel(ClanTrialGetRewardModel? settlement)
    {
        if (settlement == null || settlement.Period < curr.period)
            return false;

        getRewardModel = settlement;
        curr.Take(settlement);
        return curr.status == ClanTrialSelfDataStatus.NeedClaimReward;
    }

    /// <summary>Called when the server has confirmed that the reward is paid. If another week has ended meanwhile, its reward follows.</summary>
    public void clearGetRewardModel()
    {
        getRewardModel = null;
        curr.status = ClanTrialSelfDataStatus.AckComplete;
        if (curr.period + 1 < period)
            curr.AwaitRewardOf(curr.period + 1, 0);
    }
}
