namespace Game.Social;

/// <summary>The player's friends.</summary>
public sealed class FriendDataHandler : SimpleDataHandler<FriendConfig, FriendData, FriendDataHandler>
{
    public override string module => "friend";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
