namespace Game.Events;

/// <summary>The events of daily lots.</summary>
public sealed class KFQDDataHandler : SimpleDataHandler<KFQDConfigRoot, KFQDDataRoot, KFQDDataHandler>
{
    public override string module => "kfqd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
