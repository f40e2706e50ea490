namespace Game.Meta;

/// <summary>The player's name, picture and titles.</summary>
public sealed class PlayerDataHandler : SimpleDataHandler<PlayerConfig, PlayerData, PlayerDataHandler>
{
    public override string module => "player";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        Net.HttpConfig.userName = dataRoot.showName;
    }
}

// TODO: player's profile - portraits and titles
public sealed class PlayerConfig : NSConfigObject;

