namespace Game.Events;

/// <summary>The summer's draw.</summary>
public sealed class SummerHDDataHandler : SimpleDataHandler<SummerHDConfig, SummerHDData, SummerHDDataHandler>
{
    public override string module => "summerHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class SummerHDConfig : NSConfigObject;

public sealed class SummerHDData : UnitSimpleData<SummerHDConfig>;
