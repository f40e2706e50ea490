namespace Game.State;

/// <summary>Applies the player's bonuses: higher limits of energies, and shorter times until the next one.</summary>
public partial class EducationData
{
    /// <summary>The limit counts once for each unlocked type of ordinary trials.</summary>
    public void updateTrialEnergyLimit()
    {
        var kinds = trialModuleObject2.trialList
            .Where(static trial => trial.unlockData?.isUnlock != false)
            .DistinctBy(static trial => trial.type)
            .Count();
        SetEnergyLimit(Energy.Trial, BattleProperty.TrialEnterCount, kinds);
    }

    private void startEnergy() => Scope.Listen(mainNode, it => it.startMainBattleEndEvent += UpdateTrialLimits);

    private void UpdateTrialLimits()
    {
        updateTrialEnergyLimit();
        updatePvPTrialEnergyLimit();
    }

    private void updatePvPTrialEnergyLimit() => SetEnergyLimit(Energy.PvpTrial, BattleProperty.PvPTrialEnterCount);

    private void updateResetEnergyLimit() => SetEnergyLimit(Energy.Reset, BattleProperty.ResetEnergyLimit);

    /// <param name="times">A factor for the configured limit.</param>
    private void SetEnergyLimit(int id, string bonus, int times = 1)
    {
        if (energyBasicData(id) is not { } energy)
            return;

        energy.updateLimit(times * energy.config.limit + (int)getProperty(bonus), full: false);
        saveEnergy();
    }

    private void SetExtraRefreshTime(int id, int seconds) => SaveIf(energyBasicData(id)?.setExtraRefreshTime(seconds) == true, saveEnergy);
}
