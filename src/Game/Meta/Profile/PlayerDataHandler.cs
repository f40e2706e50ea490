using Game.Core;
using Game.Data;

namespace Game.Meta.Profile;

/// <summary>The player's name, picture and titles.</summary>
public sealed class PlayerDataHandler : SimpleDataHandler<PlayerConfig, PlayerData, PlayerDataHandler>
{
    public override string module => "player";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: player's profile
public sealed class PlayerConfig : NSConfigObject;

public sealed class PlayerData : UnitSimpleData<PlayerConfig>;
