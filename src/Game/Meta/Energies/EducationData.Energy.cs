namespace Game.State;

/// <summary>Adds and spends energies, by their ids in <see cref="Energy"/>.</summary>
public partial class EducationData
{
    public EnergyDataRoot energyDataRoot => EnergyDataHandler.Instance.dataRoot;

    public EnergyData? energyData(int id) => energyDataRoot.getData(id);

    public EnergyBasicData? energyBasicData(int id) => energyData(id)?.basic;

    public int totalEnergy(int id) => energyBasicData(id)?.currentShowCount ?? 0;

    public bool checkEnergyEnough(int id, int cost) => totalEnergy(id) >= cost;

    /// <returns>The count after the change.</returns>
    public int addEnergyCount(int id, int count, string source = "")
    {
        energyBasicData(id)?.addCount(count);
        SaveAndReportEnergy(id, isGain: true, count, source);
        return totalEnergy(id);
    }

    /// <param name="onlyShow">Only shows the energy as spent until <see cref="saveEnergyTempCount"/>.</param>
    /// <returns>Whether there was enough.</returns>
    public bool expendEnergyCount(int id, int count, string source = "", bool onlyShow = false)
    {
        if (energyBasicData(id)?.expendCount(count, onlyShow) != true)
            return false;

        SaveAndReportEnergy(id, isGain: false, count, source);
        return true;
    }

    /// <summary>Spends energy on entering a mode. For trials, a pass may count it.</summary>
    /// <returns>The remaining energy, also if there was not enough.</returns>
    public int costEnergy(int id, int count, string source = "", bool onlyShow = false)
    {
        if (expendEnergyCount(id, count, source, onlyShow) && id == Energy.Trial)
            addTrialBonusTicketConsumeCount(count);
        return totalEnergy(id);
    }

    public void saveEnergyTempCount(int id)
    {
        energyBasicData(id)?.saveTempCount();
        saveEnergy();
    }

    public void addAdsCountByEnergyData(EnergyData data)
    {
        data.add.addAdsCount();
        saveEnergy();
    }

    public void saveEnergy() => addCacheData("energy");

    private void SaveAndReportEnergy(int id, bool isGain, int count, string source)
    {
        saveEnergy();
        StatManager.gt_itemflow(StatItemType.ItemResource, StatItemId.Energy, StatItemName.Energy,
            isGain ? EduStatMethod.Add : EduStatMethod.Reduce, count, totalEnergy(id), source);
    }
}
