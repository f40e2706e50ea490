namespace Game.Meta;

/// <summary>What the player earns while the game is closed.</summary>
public sealed class OfflineDataHandler : SimpleDataHandler<OfflineConfig, OfflineData, OfflineDataHandler>
{
    public override string module => "offline";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
