namespace Game.Events;

/// <summary>The bamboo boxes that are opened with tickets.</summary>
public sealed class SummerHDDataHandler : SimpleDataHandler<SummerHDConfig, SummerHDData, SummerHDDataHandler>
{
    public override string module => EduModule.SummerHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed partial class SummerHDConfig : ScheduledEventConfig
{
    [Read] public SummerHDDrawConfig draw { get; private set; } = new();
}
