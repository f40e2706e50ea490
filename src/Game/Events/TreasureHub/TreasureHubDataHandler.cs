/*
 * Ties the hub's config and data to its module key, and reloads the config once it has loaded,
 * since that fills the lists the data depends on.
 */
namespace Game.Events;

/// <summary>The treasure hub, which leads to three bonus events.</summary>
public sealed class TreasureHubDataHandler
    : SimpleProtoBufDataHandler<TreasureHubConfigRoot, TreasureHubDataRoot, TreasureHubDataHandler>
{
    public override string module => EduModule.TreasureHub;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override TreasureHubConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(TreasureHubConfigRoot config) => config.reload();
}
