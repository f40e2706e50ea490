namespace Game.Events;

/// <summary>A draw for every day.</summary>
public sealed class KFQDDataHandler : SimpleDataHandler<KFQDConfigRoot, KFQDDataRoot, KFQDDataHandler>
{
    public override string module => "kfqd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
