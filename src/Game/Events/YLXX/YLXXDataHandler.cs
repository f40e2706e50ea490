/*
 * Loads the orchid event's protobuf configuration and holds its data root, which the rest of the
 * game reaches through Instance. Each loaded configuration is reloaded at once.
 */
namespace Game.Events;

/// <summary>A walk along a path of orchids.</summary>
public sealed class YLXXDataHandler : SimpleProtoBufDataHandler<YLXXConfigRoot, YLXXDataRoot, YLXXDataHandler>
{
    public override string module => "ylxx";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override YLXXConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(YLXXConfigRoot config) => config.reload();
}

public sealed class YLXXDataRoot : FlowerPathDataRoot<YLXXConfig, YLXXData, YLXXConfigRoot>;
