namespace Game.Events;

/// <summary>Packs that can be bought one by one or all at once.</summary>
public sealed class JXHLDataHandler : SimpleProtoBufDataHandler<JXHLConfigRoot, JXHLDataRoot, JXHLDataHandler>
{
    public override string module => "jxhl";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override JXHLConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(JXHLConfigRoot config) => config.reload();
}
