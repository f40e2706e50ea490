namespace Game.Events;

/// <summary>The pigeon's parcels.</summary>
public sealed class TZHDDataHandler : SimpleDataHandler<TZHDConfig, TZHDData, TZHDDataHandler>
{
    public override string module => EduModule.TZHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
