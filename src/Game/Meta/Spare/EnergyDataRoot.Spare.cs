/*
 * Gives single energies names in place of ids; each access looks the entry up again and may return
 * null.
 */
namespace Game.Meta;

partial class EnergyDataRoot
{
    /// <summary>
    /// Shares the id of the normal energy.
    /// </summary>
    public EnergyData? breakthroughEnergyData => getData(Energy.Normal);

    public EnergyData? pvpTrialEnergyData => getData(Energy.PvpTrial);

    public EnergyData? trialHDEnergyData => getData(Energy.TrialHD);

    public EnergyData? chipTrialEnergyData => getData(Energy.ChipTrial);

    public EnergyData? tourEnergyData => getData(Energy.Tour);

    public EnergyData? trialHD2EnergyData => getData(Energy.TrialHD2);

    public EnergyData? tdsHDEnergyData => getData(Energy.TDSHD);
}
