namespace Game.Meta;

/// <summary>Loads and holds the offline gains.</summary>
public sealed class OfflineDataHandler : SimpleDataHandler<OfflineConfig, OfflineData, OfflineDataHandler>
{
    public override string module => "offline";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
