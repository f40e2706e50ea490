/*
 * Ties the event's protobuf configuration to its player data under one module name, and prepares
 * the configuration as soon as it is loaded.
 */
namespace Game.Events;

/// <summary>A walk along the twigs of a plum tree.</summary>
public sealed class XMWCDataHandler : SimpleProtoBufDataHandler<XMWCConfigRoot, XMWCDataRoot, XMWCDataHandler>
{
    public override string module => "xmwc";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override XMWCConfigRoot EmptyConfig => new();

    /// <summary>
    /// Parsing fills only the messages; the fields of the shared base types are set by this reload.
    /// </summary>
    protected override void OnProtobufConfigLoaded(XMWCConfigRoot config) => config.reload();
}

public sealed class XMWCDataRoot : FlowerPathDataRoot<XMWCConfig, XMWCData, XMWCConfigRoot>;
