namespace Game.Events;

/// <summary>The old trader's clearance sale: fifteen prizes at a time lie on his handcart, and each ticket draws one.</summary>
public sealed class WYHDDataHandler : SimpleDataHandler<WYHDConfig, WYHDData, WYHDDataHandler>
{
    public override string module => EduModule.WYHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
