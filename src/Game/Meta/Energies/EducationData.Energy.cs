namespace Game.State;

/// <summary>Gives and takes the energies, by their ids in <see cref="Energy"/>.</summary>
// TODO: energies - top-ups, statistics, the limits and times of trials
public partial class EducationData
{
    public EnergyDataRoot energyDataRoot => EnergyDataHandler.Instance.dataRoot;

    public EnergyBasicData? energyBasicData(int id) => energyDataRoot.getData(id)?.basic;

    public int totalEnergy(int id) => energyBasicData(id)?.currentShowCount ?? 0;

    public void addEnergyCount(int id, int count, string source = "")
    {
        energyBasicData(id)?.addCount(count);
        saveEnergy();
    }

    /// <param name="onlyShow">It is not spent for good until <see cref="saveEnergyTempCount"/>.</param>
    /// <returns>What is left.</returns>
    public int costEnergy(int id, int count, string source, bool onlyShow = false)
    {
        if (energyBasicData(id)?.expendCount(count, onlyShow) == true)
            saveEnergy();
        return totalEnergy(id);
    }

    public void saveEnergyTempCount(int id)
    {
        energyBasicData(id)?.saveTempCount();
        saveEnergy();
    }

    public void saveEnergy() => addCacheData("energy");

    private void setResetExtraRefreshTime(int seconds)
    {
        if (energyBasicData(Energy.Reset)?.setExtraRefreshTime(seconds) == true)
            saveEnergy();
    }

    private void updateResetEnergyLimit()
    {
        if (energyBasicData(Energy.Reset) is not { } energy)
            return;

        energy.updateLimit(energy.config.limit + (int)getProperty(BattleProperty.ResetEnergyLimit), full: false);
        saveEnergy();
    }
}
