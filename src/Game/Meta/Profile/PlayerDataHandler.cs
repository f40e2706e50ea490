namespace Game.Meta;

/// <summary>Loads and holds the player's profile.</summary>
public sealed class PlayerDataHandler : SimpleDataHandler<PlayerConfig, PlayerData, PlayerDataHandler>
{
    public override string module => "player";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    /// <summary>Not in <see cref="PlayerData"/>, because choosing between two saves also loads another profile.</summary>
    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        HttpConfig.userName = dataRoot.showName;
        Global.Instance.addUpdateTime(dataRoot, this);
    }
}

public sealed partial class PlayerConfig : NSConfigObject
{
    [Read("avatar")] public Dictionary<int, PlayerAvatarConfig> avatars { get; private set; } = [];

    [Read("title")] public Dictionary<int, PlayerTitleConfig> titles { get; private set; } = [];
}
