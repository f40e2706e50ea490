using Game.Core;

namespace Game.Data;

/// <summary>What the player prefers.</summary>
public sealed class SettingDataHandler : SimpleDataHandler<SettingConfig, SettingData, SettingDataHandler>
{
    public override string module => "setting";
}

// TODO: settings
public sealed class SettingConfig : NSConfigObject;
