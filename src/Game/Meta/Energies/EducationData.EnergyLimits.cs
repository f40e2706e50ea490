namespace Game.State;

/// <summary>Bonuses raise the limits of energies and shorten their steps.</summary>
public partial class EducationData
{
    /// <summary>Each kind of ordinary trial that is open brings tickets of its own.</summary>
    public void updateTrialEnergyLimit()
    {
        var kinds = trialModuleObject2.trialList
            .Where(static trial => trial.unlockData?.isUnlock != false)
            .DistinctBy(static trial => trial.type)
            .Count();
        SetEnergyLimit(Energy.Trial, BattleProperty.TrialEnterCount, kinds);
    }

    private void startEnergy() => mainNode?.startMainBattleEndEvent += UpdateTrialLimits;

    private void stopEnergy() => mainNode?.startMainBattleEndEvent -= UpdateTrialLimits;

    private void UpdateTrialLimits()
    {
        updateTrialEnergyLimit();
        updatePvPTrialEnergyLimit();
    }

    private void updatePvPTrialEnergyLimit() => SetEnergyLimit(Energy.PvpTrial, BattleProperty.PvPTrialEnterCount);

    private void updateResetEnergyLimit() => SetEnergyLimit(Energy.Reset, BattleProperty.ResetEnergyLimit);

    private void setTrialExtraRefreshTime(int seconds) => SetExtraRefreshTime(Energy.Trial, seconds);

    private void setPvPTrialExtraRefreshTime(int seconds) => SetExtraRefreshTime(Energy.PvpTrial, seconds);

    private void setResetExtraRefreshTime(int seconds) => SetExtraRefreshTime(Energy.Reset, seconds);

    /// <param name="times">How often the configured limit counts.</param>
    private void SetEnergyLimit(int id, string bonus, int times = 1)
    {
        if (energyBasicData(id) is not { } energy)
            return;

        energy.updateLimit(times * energy.config.limit + (int)getProperty(bonus), full: false);
        saveEnergy();
    }

    private void SetExtraRefreshTime(int id, int seconds)
    {
        if (energyBasicData(id)?.setExtraRefreshTime(seconds) == true)
            saveEnergy();
    }
}
