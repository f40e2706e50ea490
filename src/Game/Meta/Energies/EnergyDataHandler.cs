/*
 * Sets how the energies are loaded and stored, and passes each time update on to all of them,
 * reporting whether at least one has changed.
 */
namespace Game.Meta;

/// <summary>Loads and holds the energies, which refill with time.</summary>
public sealed class EnergyDataHandler : SimpleDataHandler<EnergyConfigRoot, EnergyDataRoot, EnergyDataHandler>
{
    public override string module => "energy";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override EncryptType originEncryptType => EncryptType.None;
}

public sealed class EnergyConfigRoot : SimpleConfigRoot<EnergyConfig>;

public sealed partial class EnergyDataRoot : SimpleDataRoot<EnergyConfig, EnergyData, EnergyConfigRoot>, IUpdateTimeObject
{
    public EnergyData? trialEnergyData => getData(Energy.Trial);
    public EnergyData? resetEnergyData => getData(Energy.Reset);

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = false;
        // The |= still calls the update when changed is already true, so one changed energy
        // doesn't keep the others from advancing.
        foreach (var energy in dataList)
            changed |= energy.updateByNtpTime(ntpTime);
        return changed;
    }

    protected override void updateValue()
    {
        base.updateValue();
        // Registers the energies for time updates, together with their handler.
        Global.Instance.addUpdateTime(this, EnergyDataHandler.Instance);
    }
}
