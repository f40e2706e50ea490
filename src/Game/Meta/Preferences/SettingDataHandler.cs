namespace Game.Meta;

/// <summary>What the player prefers.</summary>
public sealed class SettingDataHandler : SimpleDataHandler<SettingConfig, SettingData, SettingDataHandler>
{
    public override string module => "setting";
}
