namespace Game.Events;

/// <summary>The old trader sells off his handcart: fifteen wares at a time, one for each tag.</summary>
public sealed class WYHDDataHandler : SimpleDataHandler<WYHDConfig, WYHDData, WYHDDataHandler>
{
    public override string module => EduModule.WYHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
