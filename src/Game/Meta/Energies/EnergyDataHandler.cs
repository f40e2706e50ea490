namespace Game.Meta;

/// <summary>What comes back with time and is spent on entering.</summary>
public sealed class EnergyDataHandler : SimpleDataHandler<EnergyConfigRoot, EnergyDataRoot, EnergyDataHandler>
{
    public override string module => "energy";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override EncryptType originEncryptType => EncryptType.None;
}

// TODO: energies
public sealed class EnergyConfigRoot : NSConfigObject;

public sealed class EnergyDataRoot : UnitSimpleData<EnergyConfigRoot>;
