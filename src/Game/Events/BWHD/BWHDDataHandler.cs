namespace Game.Events;

/// <summary>The event in which all players repair one bridge.</summary>
public sealed class BWHDDataHandler : SimpleDataHandler<BWHDConfig, BWHDData, BWHDDataHandler>
{
    public override string module => EduModule.BWHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
