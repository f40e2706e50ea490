namespace Game.Meta;

/// <summary>Loads and holds the player's settings.</summary>
public sealed class SettingDataHandler : SimpleDataHandler<SettingConfig, SettingData, SettingDataHandler>
{
    public override string module => "setting";
}
