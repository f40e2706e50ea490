namespace Game.Meta;

/// <summary>Loads and holds the player's settings.</summary>
public sealed class SettingDataHandler : SimpleDataHandler<SettingConfig, SettingData, SettingDataHandler>
{
    public override string module => "setting";

    /// <summary>Another player on this machine has his own, and these are there again when he comes back.</summary>
    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
